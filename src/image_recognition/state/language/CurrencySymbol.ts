export const CurrencySymbol = {
  REAL: 'R$',
  EURO: '€',
  DOLLAR: '$',
  BOLIVIANO: 'Bs',
} as const;

export type CurrencySymbol = (typeof CurrencySymbol)[keyof typeof CurrencySymbol];
