import { centred, held } from "./held.ts";

// cat
export const catiball = held("_322");
export const catface = held("_324");
export const cattealstan = held("_325");
export const catbodystand = held("_326");
export const catlegstand = held("_327");
export const catbackleg = held("_328");
export const catleg1 = held("_331");

// rabbit
export const Mc_Rabbit_body = held("_356", { frames: 3, until: 1 });
export const Mc_Rabbit_face = centred("_345", 0.664);
export const Mc_Rabbit_ear = held("_346", { scale: 0.447 });
export const Mc_Rabbit_teal = centred("_355", [0.453, 0.444]);
export const Mc_rabbit_arm = held("_361", { scale: [0.373, 0.371] });
export const Symbol168 = centred("jttjy", 0.07);
