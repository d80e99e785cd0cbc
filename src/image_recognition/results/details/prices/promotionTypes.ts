import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import type { DropdownOption } from '@/image_recognition/results/details/inputs/Dropdown';

/** The promotions on the shops' price tags. The service expects these texts in every language. */
const PROMOTIONS = [
  'Precio rebaja',
  '10+1',
  '2 por',
  '3 por',
  '4 por',
  '3+',
  'Multiahorros - 4X3',
  'Multiahorros - 3X2',
  'Multiahorros - 2x1',
  'Multiahorros - 2x1.5',
  'Multiahorros - 10% descuento',
  'Multiahorros - 25% descuento',
  'Multiahorros - Más por menos',
  'Descuento en porcentaje',
  '2 do al 50% / 2 do a mitad de precio',
  'Combos - Sku propio + sku propio',
  'Combos - Sku propio + sku cross',
  'Combos - Sku propio + artículo promocional',
  'Monedero electrónico - 30% de bonificación',
  'Monedero electrónico - Bonificación',
  'Dinero electrónico / Puntos',
  'Otro',
];

export const DEFAULT_PROMOTIONAL_TAG_OPTION: DropdownOption = {
  get label() {
    return i18n.t(Resources.RI_PROMOTIONAL_PRICE_TYPE_FIELD_NOT_SELECTED);
  },
  value: '',
};

export const itemOptions: readonly DropdownOption[] = [
  DEFAULT_PROMOTIONAL_TAG_OPTION,
  ...PROMOTIONS.map((text) => ({ label: text, value: text })),
];
