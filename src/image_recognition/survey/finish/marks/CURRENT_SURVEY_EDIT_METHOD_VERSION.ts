import { settings } from '@/platform/settings';

/** Tells the service by which method promoters correct results. */
export const CURRENT_SURVEY_EDIT_METHOD_VERSION = settings.surveyEditMethodVersion;
