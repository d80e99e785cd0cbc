import {
  getCrashlytics,
  recordError,
  setAttribute,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics';
import type { CrashReporter } from '@/platform/monitoring/CrashReporter';

export const crashReporting: CrashReporter = {
  enableCollection: () => void setCrashlyticsCollectionEnabled(getCrashlytics(), true),
  handleUncaughtErrors: (handler) => ErrorUtils.setGlobalHandler(handler),
  setAttribute: (name, value) => void setAttribute(getCrashlytics(), name, value),
  recordError: (error) => recordError(getCrashlytics(), error),
};
