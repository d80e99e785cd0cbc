/** Whatever the letter case; an empty search is in every text. */
export const containsText = (text: string, searched: string): boolean =>
  text.toLowerCase().includes(searched.toLowerCase());
