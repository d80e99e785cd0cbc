type LanguageSource = () => string | undefined;

let getLanguage: LanguageSource = () => undefined;

/** A feature stores the language that the user chose, so the start-up hands in how to read it. */
export function setPreferredLanguageSource(source: LanguageSource): void {
  getLanguage = source;
}

export const getPreferredLanguage = (): string | undefined => getLanguage();
