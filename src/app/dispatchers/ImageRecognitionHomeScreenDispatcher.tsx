import { ApolloProvider } from '@apollo/client/react';
import { memo, useEffect, useMemo } from 'react';
import { App } from '@/app/App';
import { parseConfigs } from '@/app/dispatchers/parseConfigs';
import { readLaunch } from '@/app/dispatchers/readLaunch';
import { RealmProvider } from '@/database/RealmProvider';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { clientManager } from '@/image_recognition/survey/graphql/clientManager';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

interface HostProperties {
  /** The configuration of image recognition as JSON text. */
  configs?: string;
  [name: string]: unknown;
}

/** Memoised, so that the configuration is parsed once for each set of the host's properties. */
export const ImageRecognitionHomeScreenDispatcher = memo(function Dispatcher(
  hostProperties: HostProperties,
) {
  const { configs, failure } = useMemo(
    () => parseConfigs(hostProperties.configs),
    [hostProperties],
  );
  const launch = useMemo(
    () => configs && readLaunch(hostProperties, configs),
    [configs, hostProperties],
  );

  useEffect(() => {
    const log = auditLog(LoggerModules.IR_DISPATCHER);
    if (failure) {
      log.error(
        `Error while parsing IR Configs - received extras: ${stringifyForLog(hostProperties)} - error: ${stringifyForLog(failure)}`,
      );
    }
    if (launch?.unreadable.length) {
      log.error(`Unreadable launch parameters: ${launch.unreadable.join()}`);
    }
    if (launch?.unreadableLists.length) {
      log.error(`Unreadable lists in IR Configs: ${launch.unreadableLists.join()}`);
    }
  }, [failure, hostProperties, launch]);

  // This screen only explains the fault and lets the user leave: it needs no store and no client.
  if (!launch || launch.unreadable.length > 0) {
    return (
      <App
        navigator={NavigationRoutes.IMAGE_RECOGNITION_NAVIGATOR}
        initialRoute={NavigationRoutes.IMAGE_RECOGNITION_NATIVE_CONFIGS_ERROR}
      />
    );
  }

  const client = clientManager.getInstance({
    apiKey: launch.configs.apiKey ?? '',
    appSyncAddress: launch.configs.appSync ?? '',
  });
  return (
    <RealmProvider>
      <ApolloProvider client={client}>
        <App
          navigator={NavigationRoutes.IMAGE_RECOGNITION_NAVIGATOR}
          initialRoute={NavigationRoutes.IMAGE_RECOGNITION_SPLASH_SCREEN}
          initialParams={{ initialParams: { ...launch.properties, configsParsed: launch.configs } }}
        />
      </ApolloProvider>
    </RealmProvider>
  );
});
