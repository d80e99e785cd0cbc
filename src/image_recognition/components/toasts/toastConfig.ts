import type { ToastConfig } from 'react-native-toast-message';

/**
 * How each kind of toast draws; none does yet. To show a kind that is missing here is an error that
 * takes the screen with it.
 */
export const toastConfig: ToastConfig = {};
