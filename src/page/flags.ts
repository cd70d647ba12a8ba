/** What has happened in the level in play. All of it is forgotten when the title or the level is built anew. */
export const flags = {
  /** Level 1: no toy may be asked for now. */
  busy: true,
  /** Level 1: she has put her mother off once while she played with the gloves. */
  askOrder: false,
  /** Level 1: the brother is going to cry when the piano has been played for a while. */
  kobbiCry: false,
  /** Level 3: she has been under the shower. */
  isWet: false,
  /** Level 3: she sits in the milk. */
  isMilk: false,
  isLoophDone: false,
  leftlegDone: false,
  rightlegDone: false,
  lefthandDone: false,
  righthandDone: false,
  dressPut: false,
  capPut: false,
  bandPut: false,
  earringPut: false,
  crownPut: false,
  necklasePut: false,
};
