import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import {
  CustomFieldType,
  type CustomField,
  type ProductLineOption,
} from '@/product_line_register/sampleLists';

/** The stored choice when the user types an answer that isn't in the list. */
export const OTHER_OPTION_VALUE = '__other__';

export function getOptionsForField({ type, data }: CustomField): ProductLineOption[] {
  if (type === CustomFieldType.YES_OR_NO) {
    return [
      { value: 'true', label: i18n.t(Resources.YES) },
      { value: 'false', label: i18n.t(Resources.NO) },
    ];
  }
  return [
    ...data.map((choice) => ({ value: choice, label: choice })),
    { value: OTHER_OPTION_VALUE, label: i18n.t(Resources.PRODUCT_LINE_REGISTER_OTHER_OPTION) },
  ];
}
