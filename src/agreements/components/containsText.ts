/** Upper and lower case count as the same; an empty search matches every text. */
export const containsText = (text: string, searched: string): boolean =>
  text.toLowerCase().includes(searched.toLowerCase());
