import type { SurveyId } from '@/services/host/contract';
import { NativeNavigation } from '@/services/host/hostModules';
import { usePressLock } from '@/ui/components/buttons/usePressLock';

const PAUSE_MS = 1000;

/** Opens surveys in the host; further presses within a second are dropped. */
export function useOpenSurvey() {
  const passLock = usePressLock(PAUSE_MS);
  return (surveyId: SurveyId) => passLock(() => NativeNavigation.navigateToSurvey(surveyId));
}
