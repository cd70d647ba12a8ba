import { held } from "./held.ts";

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
export const Mc_Rabbit_face = held("_345");
export const Mc_Rabbit_ear = held("_346");
export const Mc_Rabbit_teal = held("_355");
export const Mc_rabbit_arm = held("_361");
export const Symbol168 = held("jttjy");
