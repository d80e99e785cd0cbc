import { selloutInformation } from '../data/selloutInformation';
import type { RestRoute } from './RestRoute';

/** The figures of how each shop sells. */
export const selloutAnalyticsService: RestRoute[] = [
  {
    method: 'GET',
    path: /^\/sellout-analytics\/point-of-sale\/(?<posId>\d+)\/information$/,
    answer: ({ params }) => (params.posId === '7' ? selloutInformation : { indicators: [] }),
  },
];
