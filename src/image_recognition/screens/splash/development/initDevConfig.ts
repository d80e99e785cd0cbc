import { initResultScreenConfig } from '@/image_recognition/results/config/initResultScreenConfig';
import { parsePresenceFields } from '@/image_recognition/results/config/parsePresenceFields';
import { getDevConfig } from '@/image_recognition/screens/splash/development/devConfig';
import { mergeUnder } from '@/image_recognition/screens/splash/development/mergeUnder';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { ResultLevel, ResultScreenType } from '@/image_recognition/state/enums/results';
import { getLanguageConfigurations } from '@/image_recognition/state/language/getLanguageConfigurations';
import type { ResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import {
  shouldGroupResultListProducts,
  shouldShowPromotionalTags,
} from '@/image_recognition/state/signals/resultSignals';
import { irParams, userParams } from '@/image_recognition/state/signals/sessionSignals';
import { checkFormResultLevel } from '@/image_recognition/survey/finish/checkFormResultLevel';
import { runInDevMode } from '@/services/runInDevMode';

/** Prepares the result screens as the developer's file asks for. */
export async function initDevConfig(): Promise<void> {
  const file = getDevConfig();
  if (!file) return;

  const flags = { shouldShowPromotionalTags, shouldGroupResultListProducts };
  await onNextTick(() => {
    for (const name of ['shouldShowPromotionalTags', 'shouldGroupResultListProducts'] as const) {
      const value = file.featureToggle?.[name];
      if (value !== undefined) flags[name].set(value);
    }
  });

  const configs = irParams.get()?.configsParsed ?? {};
  const config = mergeUnder<Partial<ResultScreenConfig>>(
    {
      resultType:
        checkFormResultLevel() === ResultLevel.EDIT
          ? ResultScreenType.EDITION
          : ResultScreenType.VISUALIZATION,
      language: getLanguageConfigurations(),
      visibleFields: configs.visibleFields ?? [],
      readOnlyFields: configs.readOnlyFields ?? [],
      shouldShowMultiplePrices: configs.shouldShowMultiplePrices ?? false,
      presenceFields: parsePresenceFields(configs),
      aggregationField: configs.aggregationField,
      aggregationHierarchy: configs.aggregationHierarchy,
      isPromotionalTagsEnabled: shouldShowPromotionalTags.get(),
    },
    file.config ?? {},
  );
  await initResultScreenConfig(config);
  runInDevMode(() => {
    // eslint-disable-next-line no-console
    console.log(`[initDevConfig] ${stringifyForLog({ config, userParams: userParams.get() })}`);
  });
}
