import { clip, layer } from "../../kit/definition.ts";

/** A bowl of roses for the bath. */
export const rosebowll = clip({ layers: [layer("rf"), layer("roses"), layer("wtrrr"), layer("rb")] });
