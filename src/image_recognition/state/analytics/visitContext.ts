import { currentSurveyPk, irParams } from '@/image_recognition/state/signals/sessionSignals';
import { getIRTraceID } from '@/image_recognition/state/audit/getIRTraceID';

export const UNKNOWN = 'unknown';

/** The ids that tell to which visit and which survey an event belongs. */
export function getVisitContext() {
  const params = irParams.get();
  return {
    RI_TRACE_ID: getIRTraceID(),
    RI_SURVEY_PK: currentSurveyPk.get(),
    RI_INPUT_FORM_ID: params?.formId,
    RI_POINT_OF_SALE_ID: params?.pointOfSaleId,
    RI_ENVIRONMENT_ID: params?.environmentId,
    RI_GROUP_TYPE: params?.groupTypeText,
    RI_GROUP_ID: params?.groupId,
  };
}
