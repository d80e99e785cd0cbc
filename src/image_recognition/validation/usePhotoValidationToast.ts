import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import { showErrorToast, showReconnectedToast, showWarningToast } from '@/ui/toasts/toasts';

const operations = {
  openProcessErrorToast: (): void =>
    showErrorToast({ customMessage: i18n.t(Resources.RI_PHOTO_VALIDATION_ERROR_TOAST) }),
  openReconnectedToast: (): void =>
    showReconnectedToast({ customMessage: i18n.t(Resources.RI_TOAST_RECONNECTED) }),
  openOfflineToast: (): void =>
    showWarningToast({ customMessage: i18n.t(Resources.NO_CONNECTION) }),
};

export const usePhotoValidationToast = () => operations;
