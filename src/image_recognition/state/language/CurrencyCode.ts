export const CurrencyCode = {
  EUR: 'EUR',
  USD: 'USD',
  MXN: 'MXN',
  BRL: 'BRL',
  ARS: 'ARS',
  BOB: 'BOB',
  CLP: 'CLP',
  COP: 'COP',
} as const;

export type CurrencyCode = (typeof CurrencyCode)[keyof typeof CurrencyCode];
