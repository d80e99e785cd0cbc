import { selloutInformation } from '../data/selloutInformation';
import {
  bigSelloutOverview,
  getSelloutDetail,
  selloutAlerts,
  selloutConfig,
  selloutOverview,
} from '../data/selloutProducts';
import { RestFailure, type RestRoute } from './RestRoute';

const get = (path: string, answer: RestRoute['answer']): RestRoute => ({
  method: 'GET',
  path: new RegExp(`^/${path}$`),
  answer,
});

/** The service with the shops' sell-out figures. */
export const selloutAnalyticsService: RestRoute[] = [
  get('sellout-analytics/point-of-sale/(?<posId>\\d+)/information', ({ params }) =>
    params.posId === '7' ? selloutInformation : { indicators: [] },
  ),
  get('sellout-analytics/mix/point-of-sale/(?<posId>\\d+)/product/overview', ({ params }) => {
    if (params.posId === '8') return bigSelloutOverview;
    return params.posId === '7' ? selloutOverview : [];
  }),
  get('sellout-analytics/mix/(?<id>\\d+)/product/detail', ({ params }) => {
    const detail = getSelloutDetail(params.id);
    if (!detail) throw new RestFailure(404);
    return detail;
  }),
  get('sellout-analytics/config', () => selloutConfig),
  get('sellout/point-of-sale/(?<posId>\\d+)/survey', ({ params }) =>
    params.posId === '7' ? selloutAlerts : [],
  ),
];
