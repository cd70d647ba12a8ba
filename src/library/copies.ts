import { copyOf } from "../kit/definition.ts";

// Pairs of Pemmi's brows
export const Symbol150 = copyOf("Symbol151");
export const Symbol103 = copyOf("Symbol151");
export const Symbol98 = copyOf("Symbol151");
export const Symbol97 = copyOf("Symbol151");
export const Symbol93 = copyOf("Symbol151");
export const Symbol92 = copyOf("Symbol151");
export const Symbol83 = copyOf("Symbol151");
export const Symbol105 = copyOf("Symbol156");
export const Symbol104 = copyOf("Symbol156");
export const Symbol102 = copyOf("Symbol156");
export const Symbol100 = copyOf("Symbol156");
export const Symbol95 = copyOf("Symbol156");
export const Symbol94 = copyOf("Symbol156");
export const Symbol106 = copyOf("Symbol149");
export const Symbol101 = copyOf("Symbol149");
export const Symbol96 = copyOf("Symbol149");

// Pemmi's eyes and tears
export const Symbol152 = copyOf("Symbol155");
export const Symbol134 = copyOf("Symbol154");
export const teardrop = copyOf("teardropqqqq");
export const Pemmi3st4happycopyxvbvfdf = copyOf("Eyefrontblinkwatch03");

// Her mother's eyes
export const mom_eye_01lookdowncopy8 = copyOf("mom_eye_01lookdowncopy9");
export const mom_eye_01lookdowncopy4 = copyOf("mom_eye_01lookdowncopy9");
export const mom_eye_01lookdowncopy3 = copyOf("mom_eye_01lookdowncopy9");
export const mom_eye_01lookdowncopy6 = copyOf("mom_eye_01lookdowncopy7");
export const mom_eye_01lookdowncopy5 = copyOf("mom_eye_01lookdowncopy7");
export const mom_eye_01copy4 = copyOf("mom_eye_01copy6");
export const mom_eye_01copy3 = copyOf("mom_eye_01copy6");
export const mom_eye_01copy2 = copyOf("mom_eye_01copy6");

// Others
export const Babystnd34sittinglookmom = copyOf("Babystnd34sittingtenseC");
export const bro_side_babynewnappy = copyOf("bro_side_babynewnappycopy2");
export const Mc_Rabbit_eyessadlookpemmicopy = copyOf("Mc_Rabbit_eyessidecopy");
export const Symbol89 = copyOf("Symbol89copyerer");
