import { createPillarPerformance } from '../data/perfectStore/createPillarPerformance';
import { createScoreList } from '../data/perfectStore/createScoreList';
import { createConsolidation, createHistory } from '../data/perfectStore/createStrategyAnswers';
import { countDaysAgo } from '../data/perfectStore/scoreDays';
import { getStrategyAtShop, scoredEmployees, strategies } from '../data/perfectStore/strategies';
import { RestFailure, type RestRequest, type RestRoute } from './RestRoute';

const SHOP = '/v3/internal/scoreengine/environment/\\d+/pointOfSaleId/(?<posId>\\d+)';

const get = (path: string, answer: RestRoute['answer']): RestRoute => ({
  method: 'GET',
  path: new RegExp(`${SHOP}${path}$`),
  answer,
});

/** The service with the shops' Perfect Store scores. */
export const scoreEngineService: RestRoute[] = [
  get('/individual-and-consolidated-scores', answerWholeList),
  get('/point-of-sale-score', answerScoreList),
  get('/consolidation/mobile-consolidation', (request) => {
    const { strategy, posId } = readStrategy(request);
    return createConsolidation(strategy, posId, readDaysAgo(request));
  }),
  get('/pillar-performance-all', (request) =>
    createPillarPerformance(
      readStrategy(request).strategy,
      readDaysAgo(request),
      request.query.get('force_daily') === 'true',
    ),
  ),
  get('/history', (request) => {
    const { strategy, posId, daysBehind } = readStrategy(request);
    return createHistory(strategy, posId, daysBehind);
  }),
  {
    method: 'PUT',
    path: /\/v3\/internal\/perfect-store\/ai-hints\/projects\/\d+\/hints\/[^/]+$/,
    answer: () => ({}),
  },
];

function answerScoreList({ params, query }: RestRequest) {
  const employeeId = query.get('employee_id');
  return createScoreList(Number(params.posId), employeeId ? Number(employeeId) : undefined);
}

/** Lists each strategy once, with its consolidated scores if it has some. */
function answerWholeList(request: RestRequest) {
  const list = answerScoreList(request);
  const pointsOfSale = list.pointsOfSale.map(({ scores, consolidatedScores, ...shop }) => {
    const consolidated = consolidatedScores.map(({ strategyId }) => strategyId);
    return {
      ...shop,
      scores: scores.filter(({ strategyId }) => !consolidated.includes(strategyId)),
      consolidatedScores,
    };
  });
  return { ...list, pointsOfSale };
}

function readStrategy({ params, query }: RestRequest) {
  const strategy = strategies.find(({ id }) => id === Number(query.get('strategy_id')));
  const employee = scoredEmployees.find(({ id }) => id === Number(query.get('employee_id')));
  if (!strategy || !employee) throw new RestFailure(404);
  if (strategy.isBroken) throw new RestFailure(422);
  const posId = Number(params.posId);
  return { strategy: getStrategyAtShop(strategy, posId), posId, daysBehind: employee.daysBehind };
}

function readDaysAgo({ query }: RestRequest): number {
  const daysAgo = countDaysAgo(query.get('date') ?? '');
  if (daysAgo === undefined) throw new RestFailure(400);
  return daysAgo;
}
