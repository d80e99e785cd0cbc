import { settings } from '@/platform/settings';

/** By which method promoters correct results: the service has to know it. */
export const CURRENT_SURVEY_EDIT_METHOD_VERSION = settings.surveyEditMethodVersion;
