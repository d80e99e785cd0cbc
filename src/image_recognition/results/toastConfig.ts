import type { ToastConfig } from 'react-native-toast-message';

/** The app's kinds of toasts; none exists yet. */
export const toastConfig: ToastConfig = {};
