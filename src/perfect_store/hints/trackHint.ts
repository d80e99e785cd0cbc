import type { HintDto } from '@/perfect_store/api/records/ScoreListDto';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { trackEvent } from '@/services/trackEvent';

const actions = {
  OPEN_HINT: 'Abriu dica de card de estratégia',
  CLOSE_HINT: 'Fechou dica de card de estratégia',
  CHANGE_HINT: 'Pressionou um dos botões para visualizar outra dica do card de estratégia',
  SEND_HINT_FEEDBACK: 'Enviou o feedback da dica do card de estratégia',
} as const;

export const trackHint = (
  event: keyof typeof actions,
  { id, ruleId, scoreId, externalId }: HintDto,
  details: Record<string, string> = {},
): void =>
  trackEvent(PerfectStoreMixPanelEvents[event], {
    action: actions[event],
    hintId: String(id),
    ruleId: String(ruleId),
    scoreId: String(scoreId),
    externalId: String(externalId),
    ...details,
  });
