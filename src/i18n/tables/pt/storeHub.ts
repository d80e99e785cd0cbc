import type { TranslationTable } from '@/i18n/TranslationTable';

export const storeHub = {
  store_hub_all_teams: 'Todas as equipes',
  store_hub_best: 'Maiores',
  store_hub_favorites: 'FAVORITOS',
  store_hub_favorites_no_data_button_label: 'Adicionar uma loja',
  store_hub_favorites_no_data_label:
    'Entre nas lojas que você quer acompanhar e marque-as como favoritas',
  store_hub_favorites_no_data_title: 'Nenhum favorito adicionado',
  store_hub_go_to_perfect_stores: 'Ir pra lista de PDVs',
  store_hub_header_title: 'Store Hub',
  store_hub_hi_user: 'Olá, {{user_name}}',
  store_hub_main_poss: 'Principais PDVs',
  store_hub_my_team: 'Minha equipe',
  store_hub_no_connection_label: 'Você está sem conexão',
  store_hub_no_connection_message_first_line: 'Não foi possível conectar ao servidor.',
  store_hub_no_connection_message_last_line: 'Atualize a página para tentar novamente.',
  store_hub_no_connection_try_again: 'Tentar novamente',
  store_hub_pos_by_score_ranges: 'PDVs por faixa de pontuação',
  store_hub_pos_no_data_label:
    'Nenhuma pontuação de Loja Perfeita encontrada no período selecionado',
  store_hub_pos_no_data_title: 'Sem dados de Loja Perfeita',
  store_hub_poss: 'PDVs',
  store_hub_ranking: 'RANKING',
  store_hub_score_range: '{{start}} a {{end}}%',
  store_hub_strategy_date_current: 'Atual',
  store_hub_strategy_date_historical: 'Histórico',
  store_hub_strategy_date_modal: 'Data',
  store_hub_strategy_date_selected: 'Selecionada',
  store_hub_strategy_list: 'Lista de estratégias',
  store_hub_strategy_no_data: 'Sem dados atuais',
  store_hub_strategy_not_found_label:
    'Quando uma estratégia for liberada para o celular, você poderá ver os resultados.',
  store_hub_strategy_not_found_title: 'Nenhuma estratégia de Loja Perfeita encontrada',
  store_hub_strategy_tab_current_label: 'Atual',
  store_hub_strategy_tab_progress_label: 'Evolução',
  store_hub_view_data_for: 'Ver dados de:',
  store_hub_wip_body_text:
    'Em breve você vai poder acompanhar seus pontos de venda (PDVs) favoritos aqui',
  store_hub_wip_header_text: 'Em desenvolvimento',
  store_hub_worst: 'Menores',
} satisfies Partial<TranslationTable>;
