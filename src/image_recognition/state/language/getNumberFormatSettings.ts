import { Language } from '@/image_recognition/state/language/Language';
import { NumberSeparator } from '@/image_recognition/state/language/NumberSeparator';

export interface NumberFormatSettings {
  decimalSeparator: NumberSeparator;
  groupingSeparator: NumberSeparator;
}

const { COMMA, DOT, SPACE } = NumberSeparator;
const COMMA_AND_DOT: NumberFormatSettings = { decimalSeparator: COMMA, groupingSeparator: DOT };
const DOT_AND_COMMA: NumberFormatSettings = { decimalSeparator: DOT, groupingSeparator: COMMA };

export const numberSeparatorMap: ReadonlyMap<string | undefined, NumberFormatSettings> = new Map([
  [Language.DE_DE, COMMA_AND_DOT],
  [Language.EN_US, DOT_AND_COMMA],
  [Language.ES_MX, DOT_AND_COMMA],
  [Language.FR_FR, { decimalSeparator: COMMA, groupingSeparator: SPACE }],
  [Language.PT_BR, COMMA_AND_DOT],
  [Language.ES_ES, COMMA_AND_DOT],
  [Language.ES_AR, COMMA_AND_DOT],
  [Language.ES_BO, COMMA_AND_DOT],
  [Language.ES_CL, COMMA_AND_DOT],
  [Language.ES_CO, COMMA_AND_DOT],
]);

export const getNumberFormatSettings = (language?: string): NumberFormatSettings =>
  numberSeparatorMap.get(language) ?? COMMA_AND_DOT;
