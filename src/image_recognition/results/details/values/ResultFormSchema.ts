import { z } from 'zod';
import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import { CurrencySymbol } from '@/image_recognition/state/language/CurrencySymbol';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';

const MAX_FACINGS = 9999;
const MAX_CENTIMETRES = 9999.99;
const MAX_PRICE = 999999.99;

// The messages are functions, so that each one uses the current language and currency.
const invalid = { error: () => i18n.t(Resources.RI_INPUT_HELPER_INVALID_NUMBER) };
const notWhole = { error: () => i18n.t(Resources.RI_INPUT_HELPER_TEXT_NUMBER_INTEGER) };
const tooSmall = {
  error: () => i18n.t(Resources.RI_INPUT_HELPER_TEXT_NUMBER_MIN_VALUE, { min: 0 }),
};
const tooLarge = (max: number) => ({
  error: () => i18n.t(Resources.RI_INPUT_HELPER_TEXT_NUMBER_MAX_VALUE, { max }),
});
const notAboveZero = {
  error: () =>
    i18n.t(Resources.RI_INPUT_HELPER_TEXT_GREATER_THAN_ZERO_CURRENCY, {
      currency: resultScreenConfig.get().language.currency.symbol || CurrencySymbol.REAL,
    }),
};

const facings = z
  .number(invalid)
  .refine(Number.isInteger, notWhole)
  .min(0, tooSmall)
  .max(MAX_FACINGS, tooLarge(MAX_FACINGS))
  .nullish();

const centimetres = z
  .number(invalid)
  .min(0, tooSmall)
  .max(MAX_CENTIMETRES, tooLarge(MAX_CENTIMETRES))
  .nullish();

const price = z
  .number(invalid)
  .positive(notAboveZero)
  .max(MAX_PRICE, tooLarge(MAX_PRICE))
  .nullish();

const flag = z.boolean().nullish();
const text = z.string().nullish();

export const ResultFormSchema = z
  .object({
    status: z.string(),
    assortmentStatus: text,
    presenceShelf: flag,
    facing: facings,
    facingCm: centimetres,
    facingLinear: facings,
    presencePallet: flag,
    facingPallet: facings,
    facingCmPallet: centimetres,
    facingLinearPallet: facings,
    presenceTotal: flag,
    facingTotal: facings,
    facingCmTotal: centimetres,
    facingLinearTotal: facings,
    prices: z.array(z.object({ item: price })).nullable(),
    priceTagged: flag,
    priceTagType: text,
    promotionalPrice: price,
  })
  .superRefine(({ prices, priceTagType, promotionalPrice }, context) => {
    if (!resultScreenConfig.get().isPromotionalTagsEnabled || !priceTagType) return;
    const regularPrices = (prices ?? []).flatMap(({ item }) => item ?? []);
    if (regularPrices.length === 0) return;

    const report = (message: string) =>
      context.addIssue({ code: 'custom', path: ['promotionalPrice'], message });
    if (!promotionalPrice) {
      report(i18n.t(Resources.RI_PROMOTIONAL_PRICE_FIELD_HELPER_TEXT_PROMOTIONAL_PRICE));
    }
    if (promotionalPrice != null && regularPrices.some((regular) => regular <= promotionalPrice)) {
      report(i18n.t(Resources.RI_INPUT_HELPER_TEXT_PROMOTIONAL_PRICE));
    }
  });
