/** Some names come from outside: none may lead to a document of somebody else. */
export function joinCloudPath(names: readonly string[]): string {
  const wrong = names.find((name) => !name || name.includes('/') || name === '.' || name === '..');
  if (wrong === undefined) return names.join('/');
  throw new Error(`"${wrong}" can't be a part of a document's path`);
}
