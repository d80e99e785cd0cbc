/** The text with its addresses cut at the "?": what follows lets anybody store a photo. */
export const withoutQuery = (text: string): string => text.replace(/\?\S*/g, '');
