import { campaignOfSurveyCategory, campaigns, posWithAgreements } from '../data/agreements';
import { RestFailure, type RestRequest, type RestRoute } from './RestRoute';

const PROJECT = '^/agreements/tenants/[^/]+/projects/\\d+/api/v1';

const get = (path: string, answer: RestRoute['answer']): RestRoute => ({
  method: 'GET',
  path: new RegExp(`${PROJECT}/${path}$`),
  answer,
});

function orNotFound<Found>(found: Found | undefined): Found {
  if (!found) throw new RestFailure(404);
  return found;
}

const findCampaign = ({ params }: RestRequest) =>
  orNotFound(campaigns.find(({ id }) => String(id) === params.id));

/** The service of the commercial agreements. */
export const agreementsService: RestRoute[] = [
  get('pointofsalebyagreements', () => posWithAgreements),
  get('agreementwithaubtypes/(?<id>[^/]+)', findCampaign),
  get('agreementsdocumentesbyagreements/(?<id>[^/]+)', (request) => {
    const { id, documents } = findCampaign(request);
    const folder = `http://${request.request.headers.host}/media/agreements/${id}`;
    return documents.map((document) => ({ ...document, url: `${folder}/${document.file_name}` }));
  }),
  get('agreementsByCategoriaColeta/(?<id>[^/]+)', ({ params }) =>
    orNotFound(campaignOfSurveyCategory[params.id]),
  ),
  get(
    'agreements-details-with-surveys/(?<id>[^/]+)',
    (request) => findCampaign(request).taskGroups,
  ),
  get('agreements-details-with-surveys-id/(?<id>[^/]+)', ({ params }) =>
    orNotFound(
      campaigns.flatMap(({ taskGroups }) => taskGroups).find(({ id }) => String(id) === params.id),
    ),
  ),
];
