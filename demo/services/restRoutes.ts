import { agreementsService } from './agreementsService';
import type { RestRoute } from './RestRoute';
import { scoreEngineService } from './scoreEngineService';
import { selloutAnalyticsService } from './selloutAnalyticsService';
import { storeHubService } from './storeHubService';

/** The answers of all REST services. */
export const restRoutes: RestRoute[] = [
  ...agreementsService,
  ...scoreEngineService,
  ...selloutAnalyticsService,
  ...storeHubService,
];
