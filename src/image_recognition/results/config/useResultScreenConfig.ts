import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { initResultScreenConfig } from '@/image_recognition/results/config/initResultScreenConfig';
import { parseOptions } from '@/image_recognition/results/config/parseOptions';
import { parsePresenceFields } from '@/image_recognition/results/config/parsePresenceFields';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { ResultLevel, ResultScreenType } from '@/image_recognition/state/enums/results';
import { getLanguageConfigurations } from '@/image_recognition/state/language/getLanguageConfigurations';
import type { PriceTagTypeOption } from '@/image_recognition/state/results/ResultScreenConfig';
import { shouldShowPromotionalTags } from '@/image_recognition/state/signals/resultSignals';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';
import { RI_PRICE_TAG_ITEM_OPTIONS } from '@/services/flags/flags';

const parsePriceTagTypeOptions = (): Promise<PriceTagTypeOption[]> =>
  parseOptions({
    configParser: () => RI_PRICE_TAG_ITEM_OPTIONS.parse(),
    configName: 'RI_PRICE_TAG_ITEM_OPTIONS',
    loggerModule: LoggerModules.IR_EDITING_RESULTS,
  });

/** Prepares the result screens for a survey, and waits until the settings are in force. */
async function executeInitResultScreenConfig({
  id,
  resultLevel,
}: Pick<SurveyRecord, 'id' | 'resultLevel'>): Promise<void> {
  const params = userParams.get() ?? {};
  const priceTagTypeOptions = await parsePriceTagTypeOptions();
  await initResultScreenConfig({
    currentSurveyId: id,
    resultType:
      resultLevel === ResultLevel.EDIT ? ResultScreenType.EDITION : ResultScreenType.VISUALIZATION,
    language: getLanguageConfigurations(),
    isPromotionalTagsEnabled: shouldShowPromotionalTags.get(),
    priceTagTypeOptions,
    presenceFields: parsePresenceFields(params),
    visibleFields: params.visibleFields ?? [],
    readOnlyFields: params.readOnlyFields ?? [],
    shouldShowMultiplePrices: params.shouldShowMultiplePrices ?? false,
    aggregationField: params.aggregationField,
    aggregationHierarchy: params.aggregationHierarchy,
  });
}

const operations = { executeInitResultScreenConfig };

export const useResultScreenConfig = () => operations;
