import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import { showErrorToast } from '@/ui/toasts/toasts';

/** Says that the phone couldn't store a correction. */
export const showNotSavedToast = (): void =>
  showErrorToast({ customMessage: i18n.t(Resources.APPLICATION_UNEXPECTED_ERROR) });
