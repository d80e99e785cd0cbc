export const MainStoresTabs = { RANKING: 'ranking', FAVORITES: 'favorites' } as const;
export type MainStoresTabs = (typeof MainStoresTabs)[keyof typeof MainStoresTabs];

export const EScoreTabs = { CURRENTLY: 'currently', PROGRESS: 'progress' } as const;
export type EScoreTabs = (typeof EScoreTabs)[keyof typeof EScoreTabs];

/** The teams whose data the manager sees. */
export const TeamFilterCriteria = { ALL_TEAMS: 'all_teams', MY_TEAM: 'team' } as const;
export type TeamFilterCriteria = (typeof TeamFilterCriteria)[keyof typeof TeamFilterCriteria];
