/** The path as the file system takes it. Names that come from outside can't lead out of a folder. */
export function plainPath(pathOrAddress: string): string {
  const path = pathOrAddress.replace(/^file:\/\//, '').replace(/\/+/g, '/');
  if (path.split('/').includes('..')) throw new Error(`"${path}" leads out of its folder`);
  return path.replace(/\/$/, '');
}
