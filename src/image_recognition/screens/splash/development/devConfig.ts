import type { ResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import { isDevMode } from '@/services/isDevMode';
import configFile from './config.dev.json';

interface DevConfig {
  /** Opens the result of this survey at once. */
  surveyPk: string;
  groupId?: string;
  groupTypeText?: string;
  config?: Partial<ResultScreenConfig>;
  featureToggle?: {
    shouldShowPromotionalTags?: boolean;
    shouldGroupResultListProducts?: boolean;
  };
}

const devConfig: DevConfig = configFile;

/** What a developer has asked for in "config.dev.json"; nothing in other builds. */
export const getDevConfig = (): DevConfig | undefined =>
  isDevMode && devConfig.surveyPk.trim() ? devConfig : undefined;
