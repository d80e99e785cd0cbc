/**
 * Turns a file's address into its path. Fails for "..", by which a name could lead out of a folder.
 */
export function plainPath(pathOrAddress: string): string {
  const path = pathOrAddress.replace(/^file:\/\//, '').replace(/\/+/g, '/');
  if (path.split('/').includes('..')) throw new Error(`"${path}" leads out of its folder`);
  return path.replace(/\/$/, '');
}
