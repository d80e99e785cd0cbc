/** The analytics events of a shop's home. */
export const PointOfSaleMixPanelEvents = {
  DISPLAY_POINT_OF_SALE: 'POS.PointOfSale.Display.Mobile',
  PRESS_SEE_MAP: 'POS.SeeMap.Press.Mobile',
  PRESS_LIBRARY: 'POS.Library.Press.Mobile',
  PRESS_SURVEY_HISTORY: 'POS.SurveyHistory.Press.Mobile',
  PRESS_SEE_ASSORTMENT: 'POS.SeeAssortment.Press.Mobile',
  PRESS_LAST_VISIT: 'POS.LastVisit.Press.Mobile',
  PRESS_ORDERS: 'POS.Orders.Press.Mobile',
  PRESS_COMMERCIAL_AGREEMENTS: 'POS.CommercialAgreements.Press.Mobile',
  PRESS_TAB: 'POS.Tab.Press.Mobile',
  PRESS_VISIT_GOALS: 'POS.VisitGoals.Press.Mobile',
  PRESS_ADD_TO_ITINERARY: 'POS.AddToItinerary.Press.Mobile',
  PRESS_JUSTIFY: 'POS.Justify.Press.Mobile',
  PRESS_CHECK_IN: 'POS.CheckIn.Press.Mobile',
  PRESS_CHECK_OUT: 'POS.CheckOut.Press.Mobile',
  PRESS_TASKS: 'POS.Tasks.Press.Mobile',
  PRESS_REPORT: 'POS.Report.Press.Mobile',
} as const;

export type PointOfSaleMixPanelEvents =
  (typeof PointOfSaleMixPanelEvents)[keyof typeof PointOfSaleMixPanelEvents];

const button = (label: string) => `Em Detalhes do PDV, pressionou o botão "${label}"`;
const link = (label: string) => `Em Detalhes do PDV, pressionou o link "${label}"`;

/** Each event's action, in Portuguese as the analytics reports expect it. */
export const pointOfSaleEventActions: Record<PointOfSaleMixPanelEvents, string> = {
  [PointOfSaleMixPanelEvents.DISPLAY_POINT_OF_SALE]: 'Exibiu Detalhes do PDV',
  [PointOfSaleMixPanelEvents.PRESS_SEE_MAP]: link('Ver mapa'),
  [PointOfSaleMixPanelEvents.PRESS_LIBRARY]: button('Biblioteca'),
  [PointOfSaleMixPanelEvents.PRESS_SURVEY_HISTORY]: button('Histórico de Pesquisas'),
  [PointOfSaleMixPanelEvents.PRESS_SEE_ASSORTMENT]: button('Ver Sortimentos'),
  [PointOfSaleMixPanelEvents.PRESS_LAST_VISIT]: button('Últimas Visitas'),
  [PointOfSaleMixPanelEvents.PRESS_ORDERS]: button('Pedidos'),
  [PointOfSaleMixPanelEvents.PRESS_COMMERCIAL_AGREEMENTS]: button('Acordos Comerciais'),
  [PointOfSaleMixPanelEvents.PRESS_TAB]: 'Em Detalhes do PDV, pressionou uma aba de informação',
  [PointOfSaleMixPanelEvents.PRESS_VISIT_GOALS]:
    'Em Detalhes do PDV, pressionou o widget de Visitas',
  [PointOfSaleMixPanelEvents.PRESS_ADD_TO_ITINERARY]: button('Adicionar ao roteiro'),
  [PointOfSaleMixPanelEvents.PRESS_JUSTIFY]: button('Justificar falta'),
  [PointOfSaleMixPanelEvents.PRESS_CHECK_IN]: button('Fazer check-in'),
  [PointOfSaleMixPanelEvents.PRESS_CHECK_OUT]: button('Check-out'),
  [PointOfSaleMixPanelEvents.PRESS_TASKS]: button('Tarefas'),
  [PointOfSaleMixPanelEvents.PRESS_REPORT]: button('Reportar'),
};
