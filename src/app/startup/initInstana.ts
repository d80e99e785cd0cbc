import { Instana } from '@/platform/monitoring/Instana';
import { isAndroid } from '@/platform/os';
import { settings } from '@/platform/settings';
import { isDevMode } from '@/services/isDevMode';

export function initInstana(): void {
  const { ios, android, iosDevelopment, androidDevelopment } = settings.monitoringKeys;
  const [productionKey, developmentKey] = isAndroid()
    ? [android, androidDevelopment]
    : [ios, iosDevelopment];
  Instana.setup(isDevMode ? developmentKey : productionKey, settings.monitoringUrl, {
    enableCrashReporting: true,
    collectionEnabled: true,
    usiRefreshTimeIntervalInHrs: -1,
    suspendReporting: false,
  });
}
