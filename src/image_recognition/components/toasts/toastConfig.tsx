import type { ReactNode } from 'react';
import type { ToastConfigParams } from 'react-native-toast-message';
import { parseItems } from '@/image_recognition/components/toasts/parseItems';
import {
  BaseErrorToast,
  BaseReconnectedToast,
  BaseToast,
  BaseWarningToast,
  ConfirmationStatusChangeToast,
  FastEditSubmitSuccessToast,
  NoChangesToast,
  ReestablishedConnectionToast,
  ThanksForRatingTheTip,
  UpdateSuccessToast,
} from '@/image_recognition/components/toasts/toastViews';
import type { ToastKind, WarningToastProps } from '@/ui/toasts/toasts';

type ToastView = (request: ToastConfigParams<WarningToastProps | undefined>) => ReactNode;

/** The view of each kind of toast. Showing a kind without a view would crash the screen. */
export const toastConfig: Record<ToastKind, ToastView> = {
  noChanges: () => <NoChangesToast />,
  confirmationStatusChange: ({ text1, text2 = '', onPress }) => (
    <ConfirmationStatusChangeToast count={Number(text1)} status={text2} onPress={onPress} />
  ),
  fastEditSuccess: ({ text1 = '' }) => <FastEditSubmitSuccessToast message={text1} />,
  updateSuccess: ({ text1 }) => <UpdateSuccessToast items={parseItems(text1)} />,
  photoValidation: () => <ReestablishedConnectionToast />,
  tipRating: () => <ThanksForRatingTheTip />,
  basic: ({ text1 = '' }) => <BaseToast title={text1} />,
  errorToast: ({ text1 = '' }) => <BaseErrorToast text={text1} />,
  reconnectedToast: ({ text1 = '', text2 = '' }) => (
    <BaseReconnectedToast message={text1} description={text2} />
  ),
  warningToast: ({ text1 = '', text2, props }) => (
    <BaseWarningToast text={text1} description={text2} {...props} />
  ),
};
