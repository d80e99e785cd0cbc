import { useCallback, useState } from 'react';
import { useCloseScreen } from '@/image_recognition/hooks/useCloseScreen';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { useIRAnalytics } from '@/image_recognition/state/analytics/useIRAnalytics';
import { removeSurveyModuleFolder } from '@/image_recognition/survey/photos/moduleFolder';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';

const BACK_ACTIONS = ['GO_BACK', 'POP'];

/** Asks before the photos are given up, unless `takeBack` knows another meaning of the press. */
export function useExitDialog(takeBack: () => boolean) {
  const { trackEvent } = useIRAnalytics();
  const [isExitDialogOpen, setIsExitDialogOpen] = useState(false);

  const requestExit = useCallback(() => {
    // A second press takes the question back.
    if (!takeBack()) setIsExitDialogOpen((isOpen) => !isOpen);
  }, [takeBack]);
  // The button comes here first: on the stack's first screen it would leave without a question.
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
