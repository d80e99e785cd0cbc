export function extractTitleFromScreenOptions(options: object | undefined): string | undefined {
  const title = options && 'title' in options ? options.title : undefined;
  return typeof title === 'string' ? title : undefined;
}
