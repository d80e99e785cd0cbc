import type { TranslationTable } from '@/i18n/TranslationTable';

export const TranslationTablePt: Partial<TranslationTable> = {
  ok: 'OK',
  cancel: 'Cancelar',
  try_again: 'Tentar novamente',
  perfect_store_strategy_list_screen_title: 'Estratégias de Loja Perfeita',
  perfect_store_strategy_detail_screen_title: 'Detalhes da Estratégia',
  perfect_store_score_history_screen_title: 'Histórico de Pontuação',
  perfect_store_pillar_performance_screen_title: 'Performance de Pilares',
};
