/** The languages with formats of their own; the names are the tags in upper case. */
export const Language = {
  DE_DE: 'de-DE',
  EN_US: 'en-US',
  ES_MX: 'es-MX',
  ES_ES: 'es-ES',
  FR_FR: 'fr-FR',
  PT_BR: 'pt-BR',
  ES_AR: 'es-AR',
  ES_BO: 'es-BO',
  ES_CL: 'es-CL',
  ES_CO: 'es-CO',
} as const;

export type Language = (typeof Language)[keyof typeof Language];
