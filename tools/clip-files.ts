import type { Plugin } from "vite";

/**
 * On the built page a file of clips is run when one of them is first shown: the game starts sooner, and a level costs
 * nothing before it is opened.
 */
export const clipsWhenShown: Plugin = {
  name: "clips-when-shown",
  apply: "build",
  // By then the library's pattern has become one import for each file.
  enforce: "post",
  async transform(code, id) {
    if (!id.endsWith("/src/library/library.ts")) return undefined;
    const files = [...code.matchAll(/import \* as (\w+) from "(.+?)";/g)];
    const later = files.map(async ([, name, path]) => {
      const file = await this.resolve(path, id);
      const { exports } = await this.load({ id: file!.id });
      return `const ${name} = whenAsked(${JSON.stringify(exports)}, () => require(${JSON.stringify(path)}));`;
    });
    const rest = files.reduce((text, [line]) => text.replace(line, ""), code);
    const lines = ['import { whenAsked } from "./gather.ts";', ...(await Promise.all(later)), rest];
    return { code: lines.join("\n"), map: null };
  },
};
