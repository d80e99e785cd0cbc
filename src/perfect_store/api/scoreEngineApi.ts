import {
  type ConsolidatedStrategyDto,
  consolidatedStrategyDto,
} from '@/perfect_store/api/records/ConsolidatedStrategyDto';
import {
  type PillarPerformanceDto,
  pillarPerformanceDtos,
} from '@/perfect_store/api/records/PillarPerformanceDto';
import { type ScoreHistoryDto, scoreHistoryDto } from '@/perfect_store/api/records/ScoreHistoryDto';
import { type ScoreListDto, scoreListDto } from '@/perfect_store/api/records/ScoreListDto';
import { getLanguageWithLocale } from '@/i18n/language';
import { axiosInstance } from '@/services/rest/axiosInstance';

type Id = number | string;

const joinPath = (...segments: Id[]): string => segments.map(encodeURIComponent).join('/');

export const getBasePath = (environmentId: Id, posId: Id): string =>
  `v3/internal/scoreengine/${joinPath('environment', environmentId, 'pointOfSaleId', posId)}`;

/** The parameters are sent in the order in which they are given. */
const get = async (path: string, params: Record<string, Id | boolean>): Promise<unknown> =>
  (await axiosInstance.get(path, { params })).data;

/** A manager gets the scores of every employee. */
const getScoreListQuery = (employeeId: Id, isQorla: boolean) => ({
  // Asks for hidden strategies, too: `isValidStrategy` decides what the phone shows.
  hide_on_mobile: false,
  locale: getLanguageWithLocale(),
  ...(!isQorla && { employee_id: employeeId }),
});

export const getDailyAndConsolidatedScores = async (
  environmentId: Id,
  posId: Id,
  employeeId: Id,
  isQorla: boolean,
): Promise<ScoreListDto> =>
  scoreListDto.parse(
    await get(
      `${getBasePath(environmentId, posId)}/individual-and-consolidated-scores`,
      getScoreListQuery(employeeId, isQorla),
    ),
  );

/** The daily scores alone, with their pillars. */
export const getDailyScores = async (
  environmentId: Id,
  posId: Id,
  employeeId: Id,
  isQorla: boolean,
): Promise<ScoreListDto> =>
  scoreListDto.parse(
    await get(
      `${getBasePath(environmentId, posId)}/point-of-sale-score`,
      getScoreListQuery(employeeId, isQorla),
    ),
  );

export const getConsolidatedStrategy = async (
  environmentId: Id,
  posId: Id,
  employeeId: Id,
  strategyId: Id,
  date: string,
): Promise<ConsolidatedStrategyDto> =>
  consolidatedStrategyDto.parse(
    await get(`${getBasePath(environmentId, posId)}/consolidation/mobile-consolidation`, {
      employee_id: employeeId,
      strategy_id: strategyId,
      date,
      locale: getLanguageWithLocale(),
    }),
  );

export const getPillarPerformance = async (
  environmentId: Id,
  posId: Id,
  employeeId: Id,
  strategyId: Id,
  date: string,
  forceDaily: boolean,
): Promise<PillarPerformanceDto[]> =>
  pillarPerformanceDtos.parse(
    await get(`${getBasePath(environmentId, posId)}/pillar-performance-all`, {
      employee_id: employeeId,
      strategy_id: strategyId,
      date,
      force_daily: forceDaily,
      locale: getLanguageWithLocale(),
    }),
  );

export const getScoreHistory = async (
  environmentId: Id,
  posId: Id,
  employeeId: Id,
  strategyId: Id,
): Promise<ScoreHistoryDto> =>
  scoreHistoryDto.parse(
    await get(`${getBasePath(environmentId, posId)}/history`, {
      employee_id: employeeId,
      strategy_id: strategyId,
    }),
  );

/** Tells the service whether a hint helped. Its answer has no content. */
export const sendHintFeedback = (environmentId: Id, hintId: Id, isHelpful: boolean) =>
  axiosInstance.put(
    `v3/internal/perfect-store/ai-hints/${joinPath('projects', environmentId, 'hints', hintId)}`,
    undefined,
    { params: { isHelpful } },
  );
