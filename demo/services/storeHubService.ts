import { countDaysAgo } from '../data/perfectStore/scoreDays';
import type { Strategy } from '../data/perfectStore/strategies';
import {
  createHubStrategy,
  createPosScores,
  createRanking,
  createScoreRanges,
  findHubStrategies,
  type HubQuestion,
  regions,
} from '../data/storeHub';
import { RestFailure, type RestRequest, type RestRoute } from './RestRoute';

const MANAGER = '/v3/internal/store-hub/perfect-store/projects/\\d+/employees/\\d+';

const get = (path: string, answer: RestRoute['answer']): RestRoute => ({
  method: 'GET',
  path: new RegExp(`${MANAGER}${path}$`),
  answer,
});

const readIds = ({ query }: RestRequest, name: string): number[] => query.getAll(name).map(Number);

const readQuestion = (request: RestRequest): HubQuestion => ({
  regionIds: readIds(request, 'regionId'),
  isMyTeam: request.query.has('employeeSuperiorId'),
  daysAgo: countDaysAgo(request.query.get('baseDate') ?? '') ?? 0,
});

const getDetail = (
  path: string,
  answer: (strategy: Strategy, question: HubQuestion, request: RestRequest) => unknown,
) =>
  get(`/strategies/(?<strategyId>\\d+)${path}`, (request) => {
    const question = readQuestion(request);
    const strategyId = Number(request.params.strategyId);
    const strategy = findHubStrategies(question).find(({ id }) => id === strategyId);
    if (!strategy) throw new RestFailure(404);
    if (strategy.isBroken) throw new RestFailure(422);
    return answer(strategy, question, request);
  });

/** The service with the managers' scores of all shops. */
export const storeHubService: RestRoute[] = [
  get('/regions', () => regions),
  get('/strategies', (request) => {
    const question = readQuestion(request);
    return findHubStrategies(question).map((strategy) => createHubStrategy(strategy, question));
  }),
  getDetail('', createHubStrategy),
  getDetail('/score-ranges', createScoreRanges),
  getDetail('/pos-ranking', createRanking),
  getDetail('/pos-score', (strategy, question, request) =>
    createPosScores(strategy, readIds(request, 'posId'), question),
  ),
];
