import { shadow } from "../kit/effects.ts";
import { speech } from "../words/lettering.ts";

const large = { x: 1.1, y: -1.5, scale: 1, skew: [0, 180] } as const;

/** What Pemmi says in levels 1 to 3. */
export const texbpemmi = speech([
  { rows: ["Mommy, my fish", "can jump! Please", "come and see it!"], about: "aboutFish", bubble: large },
  { rows: ["Not now, Mommy.", "Wait!"], about: "aboutLater" },
  { rows: ["No! I don't want a", "bath now, Mommy!"], about: "aboutNoBath" },
  { rows: ["I don't like that", "boring bath!"], about: "aboutNoBath" },
  { rows: ["Oh, these flowers", "smell so good!"], about: "aboutRoses", bubble: { x: -26, y: -16 } },
  {
    rows: ["Mommy, it's so warm", "in the chocolate!"],
    about: "aboutChocolate",
    bubble: { ...large, scale: [1.08, 1.1] },
  },
  { rows: ["Look, Mommy! My", "ball has fizzed away!"], about: "aboutBall", bubble: large },
  { rows: ["Look, I found a fish", "in my ball!"], about: "aboutToyFish" },
  { rows: ["Yes, Mom!"] },
  {
    rows: ["Wow, my fish can", "jump! I must show", "it to Mommy!"],
    about: "aboutFish",
    bubble: { x: 17.8, y: 15.2, scale: [0.85, 0.83] },
  },
  { rows: ["Hello, Kobbi!"], about: "aboutKobbi" },
  { rows: ["Wow!"] },
  { rows: ["Kitty, please don't", "drink my bath!"], about: "aboutCat" },
]);

/** What she says on the swing. */
export const texbpemmicopy = speech(
  [
    { rows: ["Mommy, the swing", "is stuck!"], about: "aboutSwing", bubble: { ...large, x: 0.4, y: -0.9 } },
    { rows: ["Mom is busy."], about: "aboutMother", bubble: { x: 44, y: 33.8, scale: [0.7, 0.71] } },
  ],
  [shadow("#660000", 0, 0, 5)],
);

/** What she says in level 4. */
export const texbpemmicopy2 = speech([
  { rows: ["Mom, will you help", "me dress up?"], about: "aboutDress", bubble: large },
  { rows: ["Okay!"], largest: 60, bubble: { scale: [0.74, 0.86] } },
  { rows: ["My doll wants to", "be pretty, too!"], about: "aboutDoll", bubble: large },
  { rows: ["Hello! I'm going to", "dance now!"], about: "aboutDance", bubble: { scale: [0.96, 1] } },
  {
    rows: ["Oh yes! I love those!", "I'll put them on now, and", "meet you there!"],
    about: "aboutEarrings",
    bubble: { scale: [1.17, 1.24] },
  },
  {
    rows: ["My doll is so pretty!", "Now it is my turn: I want", "my dress!"],
    about: "aboutDress",
    bubble: { x: -52.6, y: -23, scale: [1.25, 1.42] },
  },
  { rows: ["Oh, thank", "you, Bunny!"], about: "aboutBunny", bubble: large },
]);
