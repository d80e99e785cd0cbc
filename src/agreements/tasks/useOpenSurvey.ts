import type { SurveyId } from '@/services/host/contract';
import { NativeNavigation } from '@/services/host/hostModules';
import { usePressLock } from '@/ui/components/buttons/usePressLock';

/** In milliseconds. */
const PAUSE = 1000;

/** Opens surveys in the host; further presses within a second are dropped. */
export function useOpenSurvey() {
  const passLock = usePressLock(PAUSE);
  return (surveyId: SurveyId) => passLock(() => NativeNavigation.navigateToSurvey(surveyId));
}
