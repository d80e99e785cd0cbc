/** Joins names to a path. A name from outside must not lead to another user's document. */
export function joinCloudPath(names: readonly string[]): string {
  const wrong = names.find((name) => !name || name.includes('/') || name === '.' || name === '..');
  if (wrong === undefined) return names.join('/');
  throw new Error(`"${wrong}" can't be a part of a document's path`);
}
