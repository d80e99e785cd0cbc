/** Lets a name in camel case break between its words where it is too long for the line. */
export const breakName = (name: string): string => name.replace(/(?<=[a-z\d])(?=[A-Z])/g, '\u200b');
