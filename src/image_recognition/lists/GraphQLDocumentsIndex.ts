/** The documents of image recognition, by their public names. */
export { ResultLevel } from '@/image_recognition/state/enums/results';
export {
  createSurveyDocument,
  getCreateSurveyVariables,
} from '@/image_recognition/survey/graphql/documents/createSurveyDocument';
export {
  editSurveyDocument,
  getEditSurveyVariables,
} from '@/image_recognition/survey/graphql/documents/editSurveyDocument';
export { getPreProcessResultDocument } from '@/image_recognition/survey/graphql/documents/getPreProcessResultDocument';
export { onSurveyChangesDocument } from '@/image_recognition/survey/graphql/documents/onSurveyChangesDocument';
export { processSurveyDocument } from '@/image_recognition/survey/graphql/documents/processSurveyDocument';
export { requestPreProcessDocument } from '@/image_recognition/survey/graphql/documents/requestPreProcessDocument';
