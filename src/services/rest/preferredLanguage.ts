type LanguageSource = () => string | undefined;

let getLanguage: LanguageSource = () => undefined;

/** The user's choice belongs to a feature, so the start-up hands in where it is read. */
export function setPreferredLanguageSource(source: LanguageSource): void {
  getLanguage = source;
}

export const getPreferredLanguage = (): string | undefined => getLanguage();
