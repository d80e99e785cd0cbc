import { ResultLevel } from '@/image_recognition/state/enums/results';
import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { checkFormResultLevel } from '@/image_recognition/survey/finish/checkFormResultLevel';
import { FinishSurveyStatus } from '@/image_recognition/survey/finish/FinishSurveyStatus';

type ValidatedModules = Pick<CapturedModule, 'validationStatus'>[];

export function getSurveyCompletionStatus({ modules }: { modules: ValidatedModules }): {
  resultLevel: ResultLevel;
  finishSurveyStatus: FinishSurveyStatus;
} {
  const resultLevel = checkFormResultLevel();
  return { resultLevel, finishSurveyStatus: getFinishSurveyStatus(resultLevel, modules) };
}

/** Only a survey whose photos are all approved has a result soon enough to wait for it. */
export function getFinishSurveyStatus(
  resultLevel: ResultLevel,
  modules: ValidatedModules,
): FinishSurveyStatus {
  const isApproved = modules.every(
    ({ validationStatus }) => validationStatus === ValidationStatus.APPROVED,
  );
  if (isApproved && resultLevel === ResultLevel.VIEW) {
    return FinishSurveyStatus.RESULT_VISUALIZATION;
  }
  if (isApproved && resultLevel === ResultLevel.EDIT) return FinishSurveyStatus.RESULT_EDITION;
  return FinishSurveyStatus.BACK_TO_MIRVO;
}
