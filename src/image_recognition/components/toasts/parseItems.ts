import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import {
  ResultScreenPresenceLabel,
  ResultDetailsFormChangedFields as Field,
} from '@/image_recognition/state/enums/results';

/** The toast's lines with the changed items that each of them reports. */
const LINES: [line: string, items: string[]][] = [
  [Resources.RI_TOAST_UPDATE_ASSORTMENT, [Field.ASSORTMENT_STATUS]],
  [
    Resources.RI_TOAST_UPDATE_SPACE,
    [Field.FACING_SHELF_CM, Field.FACING_PALLET_CM, Field.FACING_CM_TOTAL],
  ],
  [
    Resources.RI_TOAST_UPDATE_QUANTITY,
    [
      Field.FACING_SHELF,
      Field.FACING_PALLET,
      Field.FACING_LINEAR_SHELF,
      Field.FACING_LINEAR_PALLET,
      Field.FACING_TOTAL,
    ],
  ],
  [Resources.RI_TOAST_UPDATE_PRICE, [Field.PRICE, Field.PRICES, Field.PRICE_TAG_TYPE]],
  [
    Resources.RI_TOAST_PRODUCT_NOW_ON_AVAILABLE,
    ['group:available', ResultScreenPresenceLabel.PRESENT],
  ],
  [
    Resources.RI_TOAST_PRODUCT_NOW_ON_OUT_OF_STOCK,
    ['group:out-of-stock', ResultScreenPresenceLabel.OUT_OF_STOCK],
  ],
  [Resources.RI_TOAST_PRODUCT_NOW_ON_NOT_REGISTERED, ['group:not-registered', 'notRegistered']],
];

/** The toast's translated lines for the changed items, which `text` joins by commas. */
export function parseItems(text?: string): string[] {
  const changedItems = text?.split(',') ?? [];
  return LINES.filter(([, items]) => items.some((item) => changedItems.includes(item))).map(
    ([line]) => i18n.t(line),
  );
}
