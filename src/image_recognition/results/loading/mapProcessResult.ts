import { getPriceWithPromotionalPrice } from '@/image_recognition/results/loading/getPriceWithPromotionalPrice';
import {
  EMPTY_RESULT,
  type RecognitionResult,
} from '@/image_recognition/results/loading/RecognitionResult';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { type AssortmentStatus, ResultType } from '@/image_recognition/state/enums/results';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import type { SurveyChange } from '@/image_recognition/survey/graphql/documents/onSurveyChangesDocument';
import type { Product } from '@/image_recognition/survey/graphql/documents/PRODUCT_FIELDS';
import type { SurveyProcessResult } from '@/image_recognition/survey/graphql/documents/SurveyProcessResult';

const log = auditLog([LoggerModules.IR_RESULT_LOADING_SCREEN]);

/** Reads prices by `resultScreenConfig`, which must be set before. */
export const mapSubscriptionResponseToResult = (message: {
  data?: { onSurveyChanges?: SurveyChange | null };
}): RecognitionResult =>
  mapProcessResult(
    message.data?.onSurveyChanges?.surveyProcessResult,
    () =>
      `Error on loading result of onSurveyChanges subscription - response: ${stringifyForLog(message)}`,
  );

export const mapGetSurveyProcessResultDataToResult = (data: {
  getSurveyProcessResult?: SurveyProcessResult | null;
}): RecognitionResult =>
  mapProcessResult(
    data.getSurveyProcessResult,
    () => `Error on getting result from onSurveyChanges fetch - response: ${stringifyForLog(data)}`,
  );

function mapProcessResult(
  result: SurveyProcessResult | null | undefined,
  describeFailure: () => string,
): RecognitionResult {
  if (!result) {
    log.error(describeFailure());
    return EMPTY_RESULT;
  }
  return {
    config: {
      canEditMix: result.config?.canEditMix ?? false,
      mix: result.config?.mix ?? false,
      optionalMix: result.config?.optionalMix ?? false,
    },
    images: withoutEmpty(result.images),
    items: withoutEmpty(result.products).map(mapProduct),
  };
}

const withoutEmpty = <Entry>(entries: (Entry | null)[] | null | undefined): Entry[] =>
  (entries ?? []).filter((entry) => entry !== null);

function mapProduct({
  price,
  prices: allPrices,
  ...product
}: Product & { priceTagged?: boolean | null }): ResultItem {
  const { prices, promotionalPrice } = getPriceWithPromotionalPrice(price, allPrices);
  return {
    ...product,
    ean: product.ean ?? '',
    name: product.name ?? '',
    type: _getResultType(product.type),
    // May be a status that this version doesn't know; the card then shows no tag.
    assortmentStatus: product.assortmentStatus as AssortmentStatus | null | undefined,
    prices,
    promotionalPrice,
    priceTagged: product.priceTagged ?? prices.length > 0,
  };
}

export const _getResultType = (type?: string | null): ResultItem['type'] =>
  type === ResultType.GROUPING ? ResultType.GROUPING : ResultType.PRODUCT;
