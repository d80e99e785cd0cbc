import { z } from 'zod';
import { dateText } from '@/services/dates/dateText';
import { optional } from '@/services/rest/fields';
import { listOf } from '@/services/rest/listOf';

/** An id; some services send it as a number, others as a text. Compare ids as texts. */
const id = z.union([z.number(), z.string()]);

// An unreadable value counts as missing, so that the rest of the product still shows.
const value = z.union([z.string(), z.number()]).nullish().catch(undefined);
const shownValue = value.transform((shown) => (shown == null ? undefined : String(shown)));
const text = shownValue.transform((shown) => shown ?? '');
const number = z.number().optional().catch(undefined);
const flag = z.boolean().nullish().catch(undefined);

const productInformation = z.object({
  infoHeader: text,
  infoDescription: text,
  infoValue: shownValue,
  infoNumber: number,
  showOnOverview: flag,
});
/** If none of a product's figures can be read, the product shows without figures. */
const figures = listOf(productInformation).catch([]);

const mixProduct = z.object({
  id,
  name: text,
  ean: text,
  externCode: text,
  externName: text,
  brand: shownValue,
  category: shownValue,
  superCategory: shownValue,
  mirvoId: id.nullish(),
  information: figures,
});
export const mixProducts = listOf(mixProduct);

const glossaryEntry = z.object({ infoHeader: text, infoGlossary: text });

export const mixProductsConfig = z.object({
  lastExtractionTime: dateText,
  /** Without a glossary, the button that opens it is hidden. */
  glossary: optional(listOf(glossaryEntry)),
  columnsTable: listOf(z.string()),
});

const historyPoint = z.object({
  pointName: text,
  pointDetail: text,
  pointValue: z
    .record(z.string(), value)
    .nullish()
    .transform((values) => values ?? {}),
});

export const mixProductDetail = z.object({
  mirvoId: id.nullish(),
  internName: text,
  internEan: text,
  internCode: text,
  externCode: text,
  externName: text,
  externEan: text,
  brand: text,
  category: text,
  superCategory: text,
  information: figures,
  infoTable: listOf(historyPoint),
});

/** A survey that the host hasn't created yet may have no id. */
const alertSurvey = z.object({ mirvoId: id.nullish(), status: text, category: text });
const posSurveyAlert = z.object({ productMirvoId: id.nullish(), surveys: listOf(alertSurvey) });
export const posSurveyAlerts = listOf(posSurveyAlert);

export type SelloutId = z.infer<typeof id>;
/** One figure of a product. */
export type ProductInformation = z.infer<typeof productInformation>;
/** A product as a shop sells it. */
export type MixProduct = z.infer<typeof mixProduct>;
/** How the products' figures are arranged and explained. */
export type MixProductsConfig = z.infer<typeof mixProductsConfig>;
export type GlossaryEntry = z.infer<typeof glossaryEntry>;
/** A product's figures in one period, such as its sales and stock, by their names. */
export type HistoryPoint = z.infer<typeof historyPoint>;
export type MixProductDetail = z.infer<typeof mixProductDetail>;
/** The host's surveys that ask about one product. */
export type PosSurveyAlert = z.infer<typeof posSurveyAlert>;
export type AlertSurvey = z.infer<typeof alertSurvey>;
