/** The enumerations and types of the survey engine, by their public names. */
export { ModuleTags } from '@/image_recognition/state/enums/modules';
export { ExpectedShelfBlockLevel } from '@/image_recognition/survey/finish/ExpectedShelfBlockLevel';
export { FinishSurveyStatus } from '@/image_recognition/survey/finish/FinishSurveyStatus';
export { JobStatus } from '@/image_recognition/survey/preprocess/JobStatus';
export { SendSurveyResult } from '@/image_recognition/survey/sync/SendSurveyResult';
export { SyncSurveyErrors } from '@/image_recognition/survey/preprocess/SyncSurveyErrors';
