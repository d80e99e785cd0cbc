/** Lets a long name in camel case wrap between its words. */
export const breakName = (name: string): string => name.replace(/(?<=[a-z\d])(?=[A-Z])/g, '\u200b');
