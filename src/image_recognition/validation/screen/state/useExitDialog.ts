import { useCallback, useState } from 'react';
import { useCloseScreen } from '@/image_recognition/hooks/useCloseScreen';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { useIRAnalytics } from '@/image_recognition/state/analytics/useIRAnalytics';
import { removeSurveyModuleFolder } from '@/image_recognition/survey/photos/moduleFolder';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';

const BACK_ACTIONS = ['GO_BACK', 'POP'];

/** Asks before the promoter gives up the photos, unless `takeBack` has used up the press. */
export function useExitDialog(takeBack: () => boolean) {
  const { trackEvent } = useIRAnalytics();
  const [isExitDialogOpen, setIsExitDialogOpen] = useState(false);

  const requestExit = useCallback(() => {
    // A second press closes the question.
    if (!takeBack()) setIsExitDialogOpen((isOpen) => !isOpen);
  }, [takeBack]);
  // Without this, the back button would leave the stack's first screen without a question.
  useBackToNativeBackHandler({ blockBackNavigation: true, callback: requestExit });
  useCloseScreen({ subscribeOnEventActions: BACK_ACTIONS, onCloseScreen: requestExit });

  const closeExitDialog = useCallback(() => setIsExitDialogOpen(false), []);
  const exit = useCallback(() => {
    void removeSurveyModuleFolder();
    trackEvent(MixPanelEvents.CLOSE_RI);
    leaveToHost();
  }, [trackEvent]);

  return { isExitDialogOpen, requestExit, closeExitDialog, exit };
}
