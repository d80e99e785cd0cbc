import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { initResultScreenConfig } from '@/image_recognition/results/config/initResultScreenConfig';
import { parsePresenceFields } from '@/image_recognition/results/config/parsePresenceFields';
import { parsePriceTagTypeOptions } from '@/image_recognition/results/config/parsePriceTagTypeOptions';
import { ResultLevel, ResultScreenType } from '@/image_recognition/state/enums/results';
import { getLanguageConfigurations } from '@/image_recognition/state/language/getLanguageConfigurations';
import { shouldShowPromotionalTags } from '@/image_recognition/state/signals/resultSignals';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';

/** Prepares the result screens for a survey; ends when the settings hold. */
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
