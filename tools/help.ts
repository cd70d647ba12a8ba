/** With `--help` a tool tells how it is used, and does nothing else. */
export function answerHelp(help: string): void {
  if (!process.argv.includes("--help")) return;
  console.log(help);
  process.exit();
}
