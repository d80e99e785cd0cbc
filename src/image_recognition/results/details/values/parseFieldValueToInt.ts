/** The whole number at the start of the text, or 0 without one. */
export const parseFieldValueToInt = (text?: string): number => parseInt(text ?? '', 10) || 0;
