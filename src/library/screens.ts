import { centred, held } from "./held.ts";

// briefing-1
export const level_1copy = held("st1pngcopy", { x: -350.4, y: -276.8 });

// briefing-2
export const level_2222222 = held("Stp2jpgcopy", { x: -353.5, y: -277.7, scale: 1.01 });

// briefing-3
export const level_3333333 = held("Stp3jpgcopy", { x: -353.5, y: -277.7, scale: 1.01 });

// briefing-4
export const level_44444 = held("Stp4jpgcopy", { x: -353.5, y: -277.7, scale: 1.01 });

// buttons
export const Symbol176 = held("b11k", { x: -29.1, y: -37.9, scale: 0.307, turn: 7.5 });
export const Symbol175 = held("b5e", { x: -31.6, y: -38.4, scale: 0.32, turn: 5.5 });

// link-buttons
export const MC_FullScreen1 = held("FullScreen1", { x: -31, y: -30.5, scale: 0.5 });
export const MC_FullScreen1copy = held("FullScreen1copy", { x: -31, y: -30.5, scale: 0.5 });
export const MC_FullScreen2 = held("FullScreen2", { x: -31.5, y: -30.2, scale: 0.5 });
export const MC_FullScreen2copy = held("FullScreen2copy", { x: -31.5, y: -30.2, scale: 0.5 });

// marks
export const ss = held("Bitmap130", { x: -7.3, y: -6.7, scale: 0.321 });
export const textbox = held("HJFT", { x: 175.7, y: -89.5, scale: [0.971, 0.878], skew: [0, 180] });
export const mc_hand = held("_0127", { scale: 0.5 });
export const mc_finger = held("_0128", { scale: 0.5 });
export const mc_wave_2_handcursor = held("_0129", { scale: 0.5 });
export const mc_wave_handcursor = held("_0130", { scale: 0.5 });
export const Mc_Baloon11 = held("_126", { x: -80.3, y: -41.7, scale: [1.455, 1.368] });
export const Symbol164 = held("_171", { x: -15.2, y: -12.9, scale: [0.369, 0.362] });
export const shadow000 = held("_9", { x: -71.8, y: -15, scale: [0.842, 0.657] });
export const shadow0001 = held("_9", { x: -71.2, y: -20.5, scale: [0.806, 0.651] });
export const shadow1 = centred("_9", [0.834, 0.65]);
export const shadowcat = centred("_9", [0.806, 0.651]);
export const Symbol129 = centred("_9", [0.806, 0.651]);
export const vzvxvzxvxzvxbnvbasczvcvbbvnxsz = centred("_9", [0.806, 0.651]);
export const xfgxfghxfhfgxhnbb = centred("_9", [0.49, 0.47], { x: 3.1, y: 14.3 });
export const hintshapecopy = held("nrtfdrt", { x: 99.1, y: -84.4, scale: 0.559, skew: [0, 180] });

// veils
export const MC_Tutorial_Patchcopy = held("BG_LevelUpjpgcopy", { x: 0, y: 0, scale: 1.02 });
export const Symbol35bhhg = held("Bitmap7_1", { x: 6, y: -696.4, scale: [1.01, 0.808] });
