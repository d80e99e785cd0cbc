import { ApolloProvider } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { App } from '@/app/App';
import { RealmProvider } from '@/database/RealmProvider';
import { useIRFeatureToggles } from '@/image_recognition/hooks/useIRFeatureToggles';
import { useUserParams } from '@/image_recognition/hooks/useUserParams';
import { storeIrParams } from '@/image_recognition/state/capture/sessionSetters';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { clientManager } from '@/image_recognition/survey/graphql/clientManager';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { navigationRef } from '@/services/navigation/navigationRef';
import { recognitionConfigs } from '../data/recognitionConfigs';
import { surveyItem } from '../data/surveyItem';

const { IMAGE_RECOGNITION_HOME, IMAGE_RECOGNITION_CAMERA } = NavigationRoutes;

interface CameraDoorProps {
  mode?: PhotoMode;
  isAboveHome?: boolean;
  /** Changes of the host's configuration. */
  configs?: Partial<IRParams['configsParsed']>;
}

/** Opens the camera at once, for as long as there are no screens that lead to it. */
export function CameraDoor({ mode = 'SUFFICIENT', isAboveHome, configs }: CameraDoorProps) {
  const { fetchFeatureToggles } = useIRFeatureToggles();
  const { resolveUserParams } = useUserParams();
  const [params, setParams] = useState<IRParams>();

  useEffect(() => {
    const open = async () => {
      const configsParsed = { ...recognitionConfigs, ...configs } as IRParams['configsParsed'];
      const launchParams: IRParams = { ...surveyItem, configsParsed };
      storeIrParams(launchParams);
      await fetchFeatureToggles();
      await resolveUserParams(launchParams);
      setParams(launchParams);
    };
    void open();
  }, [configs, fetchFeatureToggles, resolveUserParams]);

  useEffect(() => {
    if (!params || !isAboveHome) return;
    const timer = setInterval(() => {
      if (navigationRef.current?.getCurrentRoute()?.name !== IMAGE_RECOGNITION_HOME) return;
      clearInterval(timer);
      navigationRef.current.navigate(IMAGE_RECOGNITION_CAMERA, { mode });
    }, 20);
    return () => clearInterval(timer);
  }, [isAboveHome, mode, params]);

  if (!params) return null;
  const { apiKey, appSync } = recognitionConfigs;
  return (
    <RealmProvider>
      <ApolloProvider client={clientManager.getInstance({ apiKey, appSyncAddress: appSync })}>
        <App
          navigator={NavigationRoutes.IMAGE_RECOGNITION_NAVIGATOR}
          initialRoute={isAboveHome ? IMAGE_RECOGNITION_HOME : IMAGE_RECOGNITION_CAMERA}
          initialParams={{ initialParams: { ...params, mode } }}
        />
      </ApolloProvider>
    </RealmProvider>
  );
}
