declare module "*.tsv" {
  /** Name, width and height of every picture, in the library's order. */
  const catalogue: readonly (readonly [string, number, number])[];
  export default catalogue;
}
