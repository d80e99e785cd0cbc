/** The filter's analytics events. The reports expect the first action with both of its quotes. */
export const StoreHubFilterAnalyticsEvent = {
  CLICKED_VIEW_RESULTS_BUTTON: {
    name: 'StoreHub.Mobile.LP.Clicked.Filter.View.Results',
    action: 'No filtro, clicou em "Ver resultados""',
  },
  CLICKED_CLEAR_BUTTON: {
    name: 'StoreHub.Mobile.LP.Clicked.Filter.Clear',
    action: 'No filtro, clicou em "Limpar"',
  },
  CLICKED_VIEW_ALL_BUTTON: {
    name: 'StoreHub.Mobile.LP.Clicked.Filter.View.All',
    action: 'No filtro, clicou em "Ver tudo"',
  },
  CLICKED_VIEW_LESS_BUTTON: {
    name: 'StoreHub.Mobile.LP.Clicked.Filter.View.Less',
    action: 'No filtro, clicou em "Ver menos"',
  },
  CLICKED_VIEW_VIEW_ALL_TEAMS: {
    name: 'StoreHub.Mobile.LP.Clicked.Filter.View.AllTeams',
    action: 'No filtro, clicou em "Ver dados toda as equipes"',
  },
  CLICKED_VIEW_VIEW_MY_TEAM: {
    name: 'StoreHub.Mobile.LP.Clicked.Filter.View.MyTeam',
    action: 'No filtro, clicou em "Ver dados minha equipe"',
  },
} as const;

export type StoreHubFilterAnalyticsEvent =
  (typeof StoreHubFilterAnalyticsEvent)[keyof typeof StoreHubFilterAnalyticsEvent];
