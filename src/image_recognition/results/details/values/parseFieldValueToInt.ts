/** The whole number at the start of the text, else 0. */
export const parseFieldValueToInt = (text?: string): number => parseInt(text ?? '', 10) || 0;
