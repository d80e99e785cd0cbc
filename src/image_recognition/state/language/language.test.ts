import { getLanguageConfigurations } from '@/image_recognition/state/language/getLanguageConfigurations';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';
import { changeBrowserPhone } from '@/platform/browserPhone';

const setDeviceLanguage = (...tags: string[]) =>
  changeBrowserPhone({
    locales: tags.map((languageTag) => ({ languageTag, languageCode: languageTag.slice(0, 2) })),
  });

beforeEach(() => {
  userParams.set(null);
  setDeviceLanguage('en-US');
});

test.each([
  ['de-DE', 'de-DE', '1.234,5', '€', 'EUR'],
  ['en-US', 'en-US', '1,234.5', '$', 'USD'],
  ['es-MX', 'es-MX', '1,234.5', '$', 'MXN'],
  ['fr-FR', 'fr-FR', '1 234,5', '€', 'EUR'],
  ['pt-BR', 'pt-BR', '1.234,5', 'R$', 'BRL'],
  ['es-ES', 'es-ES', '1.234,5', '€', 'EUR'],
  ['es-AR', 'es-AR', '1.234,5', '$', 'ARS'],
  ['es-BO', 'es-BO', '1.234,5', 'Bs', 'BOB'],
  ['es-CL', 'es-CL', '1.234,5', '$', 'CLP'],
  ['es_co', 'es-CO', '1.234,5', '$', 'COP'],
  ['en', undefined, '1.234,5', 'R$', 'BRL'],
  ['', undefined, '1.234,5', 'R$', 'BRL'],
])('the locale %j gives %s with %s, %s and %s', (locale, language, number, symbol, code) => {
  userParams.set({ locale });
  const configuration = getLanguageConfigurations();
  const { decimalSeparator, groupingSeparator } = configuration.numberFormatSettings;

  expect(configuration).toMatchObject({ language, currency: { symbol, code } });
  expect(`1${groupingSeparator}234${decimalSeparator}5`).toBe(number);
});

test('without a configured locale the first language of the device counts', () => {
  setDeviceLanguage('es-CO', 'pt-BR');
  expect(getLanguageConfigurations().language).toBe('es-CO');
  userParams.set({ isFreezer: true });
  expect(getLanguageConfigurations().language).toBe('es-CO');
  setDeviceLanguage();
  expect(getLanguageConfigurations().language).toBe('pt-BR');
});
