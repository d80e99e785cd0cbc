/** The Store Hub's analytics events. The reports expect their actions in Portuguese. */
export const StoreHubAnalyticsEvent = {
  CLICKED_GO_TO_POS_LIST_BUTTON: {
    name: 'StoreHub.Mobile.LP.Clicked.Go.To.PDV.List',
    action: 'Clicou em "Ir pra lista de PDVs"',
  },
  CLICKED_FILTER_BUTTON: {
    name: 'StoreHub.Mobile.LP.Clicked.Filter',
    action: 'Clicou no filtro',
  },
  SELECTED_STRATEGY: {
    name: 'StoreHub.Mobile.LP.Clicked.Select.Strategy',
    action: 'Clicou em selecionar uma estratégia',
  },
  CLICKED_SELECT_DATE: {
    name: 'StoreHub.Mobile.LP.Clicked.Select.Date',
    action: 'Clicou em selecionar uma outra data/ciclo',
  },
  CLICKED_RANKING_TAB: {
    name: 'StoreHub.Mobile.LP.Clicked.Ranking.Tab',
    action: 'Clicou na aba Ranking',
  },
  CLICKED_FAVORITE_TAB: {
    name: 'StoreHub.Mobile.LP.Clicked.Favorites.Tab',
    action: 'Clicou na aba Favoritos',
  },
  CLICKED_ADD_FAVORITE_POS_BUTTON: {
    name: 'StoreHub.Mobile.LP.Clicked.Favorites.Add.PDV',
    action: 'Clicou em add um PDV favorito',
  },
  CLICKED_BEST_RAKING_BUTTON: {
    name: 'StoreHub.Mobile.LP.In.Ranking.Clicked.Best.PDVs',
    action: "Em ranking, clicou em 'Maiores' PDVs",
  },
  CLICKED_WORST_RANKING_BUTTON: {
    name: 'StoreHub.Mobile.LP.In.Ranking.Clicked.Worst.PDVs',
    action: "Em ranking, clicou em 'Menores' PDVs",
  },
  CLICKED_RANKING_POS_ROW: {
    name: 'StoreHub.Mobile.LP.In.Ranking.Clicked.PDV',
    action: 'Em ranking, clicou em um PDV',
  },
  CLICKED_FAVORITE_POS_ROW: {
    name: 'StoreHub.Mobile.LP.In.Favorite.Clicked.PDV',
    action: 'Em favoritos, clicou em um PDV',
  },
  CLICKED_SHARE_BUTTON: {
    name: 'StoreHub.Mobile.LP.Clicked.Share.Icon',
    action: 'Clicou no ícone para compartilhar',
  },
  SHARED_SCREEN_WITH_SUCCESS: {
    name: 'StoreHub.Mobile.LP.Clicked.Share.File',
    action: 'Clicou em enviar arquivo compartilhado',
  },
  CLICKED_BACK_BUTTON: {
    name: 'StoreHub.Mobile.LP.Clicked.Back.Cancel',
    action: 'Clicou em voltar/cancelar',
  },
  CLICKED_RETRY_BUTTON: {
    name: 'StoreHub.Mobile.LP.When.No.Connection.Clicked.Retry',
    action: 'Quando sem conexão, clicou em "Tentar novamente"',
  },
  DISPLAYED_NO_CONNECTION_VIEW: {
    name: 'StoreHub.Mobile.LP.Displayed.Screen.No.Connection',
    action: 'Exibiu tela "Sem conexão"',
  },
  DISPLAYED_NO_ACTIVE_STRATEGIES_VIEW: {
    name: 'StoreHub.Mobile.LP.Displayed.Screen.No.Active.Strategies',
    action: 'Exibiu tela "Sem estratégias ativas"',
  },
  DISPLAYED_LOAD_FAILED_VIEW: {
    name: 'StoreHub.Mobile.LP.Displayed.Screen.Load.Fail',
    action: 'Não carregou por falha de carregamento',
  },
  DISPLAYED_NO_SCORE_VIEW: {
    name: 'StoreHub.Mobile.LP.Displayed.Screen.Load.NoScore',
    action: 'Página carregada com sucesso sem pontuações',
  },
  DISPLAYED_SUCCESS_VIEW: {
    name: 'StoreHub.Mobile.LP.Displayed.Screen.Load.Success',
    action: 'Página carregada com sucesso',
  },
} as const;

export type StoreHubAnalyticsEvent =
  (typeof StoreHubAnalyticsEvent)[keyof typeof StoreHubAnalyticsEvent];
