/** A bundled animation. */
declare module '*.gif' {
  const source: number;
  export default source;
}
