import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { ResultLevel } from '@/image_recognition/state/enums/results';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';
import { checkFormResultLevel } from '@/image_recognition/survey/finish/checkFormResultLevel';
import { countModuleStatuses } from '@/image_recognition/validation/finish/countModuleStatuses';
import type { BottomSheetStatus } from '@/image_recognition/validation/sheet/BottomSheetType';

interface SentSurvey {
  alertsList: BottomSheetStatus[];
  isOnline: boolean;
  modules: Pick<CapturedModule, 'validationStatus'>[];
}

const log = auditLog([LoggerModules.IR_PHOTO_VALIDATION, LoggerModules.IR_EDIT_RESULT_SKIP]);

/** Logs why a promoter who may see results gets none for this survey. */
export function trackAndAuditResultEditingSkipped(survey: SentSurvey): void {
  const { alertsList, isOnline, modules } = survey;
  const resultLevel = checkFormResultLevel();
  const formId = irParams.get()?.formId;
  const form = formId ? ` (formId: ${formId})` : '';
  if (resultLevel === ResultLevel.VALID) {
    log.info(
      `User does not have permission to view/edit results${form}. Skipping Results Review tracking.`,
    );
    return;
  }

  const counts = countModuleStatuses(modules);
  const reasons = [
    !isOnline && 'No internet',
    resultLevel === ResultLevel.VIEW && `View-only permission (cannot edit)${form}`,
    counts.rejected > 0 && `${counts.rejected} rejected photo(s)`,
    counts.processing > 0 && `${counts.processing} photo(s) under analysis`,
    counts.pending > 0 && `${counts.pending} pending validation`,
    counts.uploadError > 0 && `${counts.uploadError} upload error photo(s)`,
  ].filter(Boolean);
  const alerts = Object.fromEntries(alertsList.map(({ type, count }) => [type, count]));

  if (reasons.length > 0) {
    log(
      `User did not enter Results Visualization. Reasons: ${reasons.join(', ')} | alerts: ${JSON.stringify(alerts)} | resultLevel: ${resultLevel} 
      | statusCounts: ${JSON.stringify(counts)}`,
    );
  }
  if (alertsList.length > 0) {
    trackIREvent({
      eventName: MixPanelEvents.RESULT_EDITION_SKIP,
      properties: { RI_Screen: 'PhotoValidationScreen', RI_Alerts: alerts },
    });
  }
}
