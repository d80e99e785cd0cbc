import { useMutation } from '@tanstack/react-query';
import { sendHintFeedback } from '@/perfect_store/api/scoreEngineApi';
import { AccessInfo, Logger } from '@/services/host/hostModules';

export interface HintFeedback {
  hintId: number | string;
  isHelpful: boolean;
}

export const useSendHintFeedback = () =>
  useMutation({
    mutationFn: async ({ hintId, isHelpful }: HintFeedback) => {
      const { environmentId } = await AccessInfo.currentAccess();
      await sendHintFeedback(environmentId, hintId, isHelpful);
    },
    onSuccess: () => Logger.logDebug('hint feedback was sent successfully'),
    onError: (error) => Logger.logDebug(`error sending hint feedback\n${error}`),
  });
