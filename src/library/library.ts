import { gather } from "./gather.ts";

/** Every clip is an exported constant whose name is its library name: to add one, write it. */
const files = import.meta.glob<Record<string, unknown>>(
  ["../{library,rigs,dialogue,screens,levels}/**/*.ts", "!../**/*.test.ts", "!./library.ts", "!**/*.d.ts"],
  { eager: true },
);

export const buildLibrary = () => gather(files);
