import type { ResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import { isDevMode } from '@/services/isDevMode';
import configFile from './config.dev.json';

interface DevConfig {
  /** The survey whose result opens at once. */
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

/** The developer's settings from "config.dev.json"; undefined in other builds. */
export const getDevConfig = (): DevConfig | undefined =>
  isDevMode && devConfig.surveyPk.trim() ? devConfig : undefined;
