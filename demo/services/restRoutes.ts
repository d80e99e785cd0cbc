import { agreementsService } from './agreementsService';
import type { RestRoute } from './RestRoute';
import { scoreEngineService } from './scoreEngineService';
import { selloutAnalyticsService } from './selloutAnalyticsService';
import { storeHubService } from './storeHubService';

/** Every service adds the answers that the screens read. */
export const restRoutes: RestRoute[] = [
  ...agreementsService,
  ...scoreEngineService,
  ...selloutAnalyticsService,
  ...storeHubService,
];
