import type { PillarPerformanceModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { trackEvent } from '@/services/trackEvent';

const actions = {
  PRESS_PILLAR_TAB: 'Pressionou uma aba em Performance de Pilares',
  PRESS_PILLAR_FILTER: 'Pressionou um botão de filtro em Performance de Pilares',
  PRESS_PILLAR_CONSOLIDATION_INFO:
    'Pressionou o ícone de informação do tipo consolidação em Performance de Pilares',
  PRESS_PILLAR_DAILY_SCORES:
    'Pressionou o switch de habilitar/desabilitar visualização de notas diárias, em Performance de Pilares',
  OPEN_PILLAR_DATE_MODAL: 'Pressionou a data para abrir modal de seleção em Performance de Pilares',
  SELECT_PILLAR_DATE: 'Selecionou uma data de consolidação em Performance de Pilares',
  CLOSE_PILLAR_DATE_MODAL:
    'Fechou o modal de seleção de data de consolidação, em Performance de Pilares',
} as const;

export const trackPillar = (
  event: keyof typeof actions,
  { id, title }: PillarPerformanceModel,
  details: Record<string, string> = {},
): void =>
  trackEvent(PerfectStoreMixPanelEvents[event], {
    action: actions[event],
    pillarId: String(id),
    pillarName: title,
    ...details,
  });
