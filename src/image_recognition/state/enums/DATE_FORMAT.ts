/** The "Z" at its end is a plain letter: format UTC with it, never local time. */
export const DATE_FORMAT = "yyyy-MM-dd'T'HH:mm:ss.SSS'Z'";
