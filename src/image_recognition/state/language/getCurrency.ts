import { CurrencyCode } from '@/image_recognition/state/language/CurrencyCode';
import { CurrencySymbol } from '@/image_recognition/state/language/CurrencySymbol';
import { Language } from '@/image_recognition/state/language/Language';

export interface Currency {
  code: CurrencyCode;
  symbol: CurrencySymbol;
}

export const currencySymbolMap: ReadonlyMap<string | undefined, CurrencySymbol> = new Map([
  [Language.DE_DE, CurrencySymbol.EURO],
  [Language.EN_US, CurrencySymbol.DOLLAR],
  [Language.ES_MX, CurrencySymbol.DOLLAR],
  [Language.FR_FR, CurrencySymbol.EURO],
  [Language.PT_BR, CurrencySymbol.REAL],
  [Language.ES_ES, CurrencySymbol.EURO],
  [Language.ES_AR, CurrencySymbol.DOLLAR],
  [Language.ES_BO, CurrencySymbol.BOLIVIANO],
  [Language.ES_CL, CurrencySymbol.DOLLAR],
  [Language.ES_CO, CurrencySymbol.DOLLAR],
]);

export const currencyMap: ReadonlyMap<string | undefined, CurrencyCode> = new Map([
  [Language.DE_DE, CurrencyCode.EUR],
  [Language.EN_US, CurrencyCode.USD],
  [Language.ES_MX, CurrencyCode.MXN],
  [Language.FR_FR, CurrencyCode.EUR],
  [Language.PT_BR, CurrencyCode.BRL],
  [Language.ES_ES, CurrencyCode.EUR],
  [Language.ES_AR, CurrencyCode.ARS],
  [Language.ES_BO, CurrencyCode.BOB],
  [Language.ES_CL, CurrencyCode.CLP],
  [Language.ES_CO, CurrencyCode.COP],
]);

export const getCurrency = (language?: string): Currency => ({
  code: currencyMap.get(language) ?? CurrencyCode.BRL,
  symbol: currencySymbolMap.get(language) ?? CurrencySymbol.REAL,
});
