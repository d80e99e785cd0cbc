import { hostBridge } from '@/services/host/hostBridge';

/** The host's own crash reporter, which only some hosts have. */
export const CrashLyticsReporterModule = hostBridge.getModule('CrashLyticsReporterModule');
