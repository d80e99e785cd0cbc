/** The build of sql.js that contains its WebAssembly, so that no further file has to be served. */
declare module 'sql.js/dist/sql-wasm-inline.js' {
  import initSqlJs from 'sql.js';
  export type { Statement } from 'sql.js';
  export default initSqlJs;
}
