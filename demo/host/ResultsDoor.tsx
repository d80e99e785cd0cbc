import { ApolloProvider } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { App } from '@/app/App';
import { RealmProvider } from '@/database/RealmProvider';
import { useIRFeatureToggles } from '@/image_recognition/hooks/useIRFeatureToggles';
import { useUserParams } from '@/image_recognition/hooks/useUserParams';
import { useResultScreenConfig } from '@/image_recognition/results/config/useResultScreenConfig';
import { mapGetSurveyProcessResultDataToResult } from '@/image_recognition/results/loading/mapProcessResult';
import { openResult } from '@/image_recognition/results/loading/openResult';
import { storeIrParams } from '@/image_recognition/state/capture/sessionSetters';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { clientManager } from '@/image_recognition/survey/graphql/clientManager';
import { getTenantName } from '@/services/getTenantName';
import { NavigationRoutes, type NavigationRoute } from '@/services/navigation/NavigationRoutes';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { createManyProducts } from '../data/createManyProducts';
import { recognitionConfigs } from '../data/recognitionConfigs';
import { surveyItem } from '../data/surveyItem';
import { BareProductList } from './BareProductList';
import { sendSampleSurvey } from './sendSampleSurvey';

interface ResultsDoorProps {
  resultLevel?: 'VIEW' | 'EDIT';
  /** Opens a result with this many products instead of those that the recognition service finds. */
  count?: number;
  /** Whether to show these products in the simplest possible list, for comparison. */
  isBare?: boolean;
  /** Changes to the host's usual configuration. */
  configs?: Partial<IRParams['configsParsed']>;
}

/** An id that no other survey has, since this one will be finished and take no more photos. */
const SURVEY_ID = 900;
/** How long a former screen's session may take to end, which clears what all sessions share. */
const START_MS = 1_500;

/** Opens a survey's result directly, without camera and validation. */
export function ResultsDoor({ resultLevel = 'EDIT', count, isBare, configs }: ResultsDoorProps) {
  const { fetchFeatureToggles } = useIRFeatureToggles();
  const { resolveUserParams } = useUserParams();
  const { executeInitResultScreenConfig } = useResultScreenConfig();
  const [opening, setOpening] = useState<{ route: NavigationRoute; params?: object }>();
  const page = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const open = async () => {
      const configsParsed = { ...recognitionConfigs, ...configs } as IRParams['configsParsed'];
      const tenant = getTenantName(window.mirvoServers);
      const params: IRParams = { ...surveyItem, surveyId: SURVEY_ID, tenant, configsParsed };
      storeIrParams(params);
      await fetchFeatureToggles();
      await resolveUserParams(params);
      const survey = await sendSampleSurvey(params, resultLevel);
      if (count === undefined) {
        const route = NavigationRoutes.IMAGE_RECOGNITION_RESULT_LOADING_SCREEN;
        return setOpening({ route, params: { survey } });
      }
      await executeInitResultScreenConfig(survey);
      const getSurveyProcessResult = { products: createManyProducts(count) };
      const result = mapGetSurveyProcessResultDataToResult({ getSurveyProcessResult });
      await openResult(result, survey.id);
      setOpening({ route: NavigationRoutes.IMAGE_RECOGNITION_RESULT_LIST_SCREEN });
    };
    const start = setTimeout(() => {
      // A closed screen leaves the page at once, but on Android it is unmounted only later.
      if (page.current?.isConnected) void open();
    }, START_MS);
    return () => clearTimeout(start);
  }, [
    configs,
    count,
    executeInitResultScreenConfig,
    fetchFeatureToggles,
    resolveUserParams,
    resultLevel,
  ]);

  if (!opening) {
    return (
      <div ref={page} className="module">
        <LoadingState />
      </div>
    );
  }
  if (isBare) return <BareProductList />;
  const { apiKey, appSync } = recognitionConfigs;
  return (
    <RealmProvider>
      <ApolloProvider client={clientManager.getInstance({ apiKey, appSyncAddress: appSync })}>
        <App
          navigator={NavigationRoutes.IMAGE_RECOGNITION_NAVIGATOR}
          initialRoute={opening.route}
          initialParams={{ initialParams: opening.params }}
        />
      </ApolloProvider>
    </RealmProvider>
  );
}
