import { campaigns, posWithAgreements } from '../data/agreements';
import type { RestRoute } from './RestRoute';

const PROJECT = '^/agreements/tenants/[^/]+/projects/\\d+/api/v1';

/** The service of the commercial agreements. */
export const agreementsService: RestRoute[] = [
  {
    method: 'GET',
    path: new RegExp(`${PROJECT}/pointofsalebyagreements$`),
    answer: () => posWithAgreements,
  },
  {
    method: 'GET',
    path: new RegExp(`${PROJECT}/agreementwithaubtypes/(?<id>[^/]+)$`),
    answer: ({ params }) => campaigns.find(({ id }) => String(id) === params.id) ?? { details: [] },
  },
];
