import { getLanguageWithLocale } from '@/i18n/language';
import {
  type FavoritePosScore,
  favoritePosScores,
  type PosRankingReport,
  posRankingReport,
  type ScoreRangesReport,
  scoreRangesReport,
  type StoreHubRegion,
  storeHubRegions,
  storeHubStrategies,
  type StoreHubStrategy,
  storeHubStrategy,
} from '@/point_of_sale/storeHub/api/storeHubRecords';
import { axiosInstance } from '@/services/rest/axiosInstance';

type Id = number | string;

/** Sends a GET request. Undefined parameters are left out of its query. */
async function get(
  projectId: Id,
  employeeId: Id,
  path: Id[],
  params?: Record<string, Id | Id[] | undefined>,
): Promise<unknown> {
  const place = ['projects', projectId, 'employees', employeeId, ...path];
  const response = await axiosInstance.get(
    `v3/internal/store-hub/perfect-store/${place.map(encodeURIComponent).join('/')}`,
    // Without indexes, a list becomes "regionId=3&regionId=9".
    { params, paramsSerializer: { indexes: null } },
  );
  return response.data;
}

/** The parameters of the filter. The only team to filter by is the manager's own. */
const getDetailParams = (
  employeeId: Id,
  regionId: Id[],
  baseDate: string | undefined,
  isMyTeam: boolean,
) => ({
  regionId,
  baseDate: baseDate || undefined,
  employeeSuperiorId: isMyTeam ? employeeId : undefined,
});

export const getSelectableStrategies = async (
  projectId: Id,
  employeeId: Id,
  regionIds: Id[] = [],
  isMyTeam = false,
): Promise<StoreHubStrategy[]> =>
  storeHubStrategies.parse(
    await get(projectId, employeeId, ['strategies'], {
      locale: getLanguageWithLocale(),
      hide_on_mobile: 'false',
      ...getDetailParams(employeeId, regionIds, undefined, isMyTeam),
    }),
  );

type DetailArguments = [
  projectId: Id,
  employeeId: Id,
  strategyId: Id,
  regionIds: Id[],
  baseDate?: string,
  isMyTeam?: boolean,
];

/** Requests one kind of scores that a strategy has in a period. */
const getDetail = (
  [projectId, employeeId, strategyId, regionIds, baseDate, isMyTeam = false]: DetailArguments,
  ...path: string[]
) =>
  get(projectId, employeeId, ['strategies', strategyId, ...path], {
    locale: getLanguageWithLocale(),
    ...getDetailParams(employeeId, regionIds, baseDate, isMyTeam),
  });

export const getStrategy = async (...asked: DetailArguments): Promise<StoreHubStrategy> =>
  storeHubStrategy.parse(await getDetail(asked));

export const getScoreRangesReport = async (...asked: DetailArguments): Promise<ScoreRangesReport> =>
  scoreRangesReport.parse(await getDetail(asked, 'score-ranges'));

export const getPOSRanking = async (...asked: DetailArguments): Promise<PosRankingReport> =>
  posRankingReport.parse(await getDetail(asked, 'pos-ranking'));

export const getPosScores = async (
  projectId: Id,
  employeeId: Id,
  strategyId: Id,
  posIds: Id[] = [],
  regionIds: Id[] = [],
  baseDate?: string,
  isMyTeam = false,
): Promise<FavoritePosScore[]> =>
  favoritePosScores.parse(
    await get(projectId, employeeId, ['strategies', strategyId, 'pos-score'], {
      locale: getLanguageWithLocale(),
      posId: posIds,
      ...getDetailParams(employeeId, regionIds, baseDate, isMyTeam),
    }),
  );

export const getRegionals = async (projectId: Id, employeeId: Id): Promise<StoreHubRegion[]> =>
  storeHubRegions.parse(await get(projectId, employeeId, ['regions']));
