import { parseOptions } from '@/image_recognition/results/config/parseOptions';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { PriceTagTypeOption } from '@/image_recognition/state/results/ResultScreenConfig';
import { RI_PRICE_TAG_ITEM_OPTIONS } from '@/services/flags/flags';

export const parsePriceTagTypeOptions = (): Promise<PriceTagTypeOption[]> =>
  parseOptions({
    configParser: () => RI_PRICE_TAG_ITEM_OPTIONS.parse(),
    configName: 'RI_PRICE_TAG_ITEM_OPTIONS',
    loggerModule: LoggerModules.IR_EDITING_RESULTS,
  });
