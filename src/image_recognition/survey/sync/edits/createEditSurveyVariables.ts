import type { SurveyRecord, ValueChangeRecord } from '@/database/schemas/imageRecognition';
import { EEditField } from '@/image_recognition/state/enums/results';
import type {
  EditSurveyVariables,
  ValueChange,
} from '@/image_recognition/survey/graphql/documents/editSurveyDocument';
import { now } from '@/services/dates/now';

/** A survey's corrections as the service takes them. */
export function createEditSurveyVariables(
  survey: SurveyRecord,
  repliedAt?: string,
): EditSurveyVariables {
  const { itemId, itemType, surveyPk, methodVersion, editAt, openEditResultAt, createdAt } = survey;
  return {
    itemId,
    itemType,
    surveyPk: surveyPk ?? '',
    repliedAt: repliedAt ?? editAt ?? openEditResultAt ?? createdAt ?? now().toISOString(),
    audit: openEditResultAt !== null,
    products: survey.products.map(({ ean, changes }) => ({
      ean,
      changes: changes.map((change) => normalizeCentimetres(normalizePrices(change))),
    })),
    methodVersion: methodVersion === null ? undefined : String(methodVersion),
  };
}

/** The service has one field for a single price and another for several. */
function normalizePrices(change: ValueChangeRecord): ValueChange {
  const { field, floatListValue: prices } = change;
  if (field !== EEditField.PRICE || prices.length === 0) return change;
  return prices.length === 1
    ? { ...change, floatValue: prices[0] }
    : { ...change, field: EEditField.PRICES };
}

/** Widths can be stored as they were typed, "12,5" for example. */
function normalizeCentimetres(change: ValueChange): ValueChange {
  const { field, stringValue } = change;
  const isWidth = field === EEditField.FACING_SHELF_CM || field === EEditField.FACING_PALLET_CM;
  if (!isWidth || !stringValue) return change;
  const centimetres = parseFloat(stringValue.replace(',', '.'));
  return { ...change, floatValue: Number.isFinite(centimetres) ? centimetres : null };
}
