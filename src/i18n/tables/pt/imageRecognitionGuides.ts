import type { TranslationTable } from '@/i18n/TranslationTable';

export const imageRecognitionGuides = {
  ri_camera_tutorial_angle_description:
    'Mantenha a linha horizontal amarela reta para evitar fotos anguladas.',
  ri_camera_tutorial_angle_title: 'Ângulo',
  ri_camera_tutorial_focus_exposure_description:
    'Toque para focar e ajuste o brilho se houver reflexos.',
  ri_camera_tutorial_focus_exposure_title: 'Iluminação',
  ri_camera_tutorial_guide_lines_description:
    'Use as linhas amarelas para enquadrar o módulo com uma folga nas bordas.',
  ri_camera_tutorial_guide_lines_title: 'Linhas-guia',
  ri_camera_tutorial_intro_description:
    'Veja como usar a câmera para fotografar o módulo com mais precisão',
  ri_camera_tutorial_intro_title: 'Acerte nas fotos desde o início',
  ri_camera_tutorial_protocols_description:
    'Com apenas um toque, você troca o protocolo da câmera.',
  ri_camera_tutorial_protocols_title: 'Troque de protocolo',
  ri_camera_tutorial_see_tips: 'Ver dicas',
  ri_camera_tutorial_ultrawide_description:
    'Use a lente ultra-angular para fotografar até o dobro do espaço.',
  ri_camera_tutorial_ultrawide_title: 'Ganhe espaço sem sair do lugar',
  ri_faq_answer_1:
    'Não. Cada foto fica salva no seu celular até ser enviada, por isso a câmera precisa de espaço livre. Exclua arquivos ou apps que você não usa mais e tente novamente.',
  ri_faq_answer_2:
    'Não. Tire uma foto por módulo. Quando a foto mostra mais de um módulo, os produtos podem não ser reconhecidos corretamente.',
  ri_faq_answer_3:
    'Não. Fotografe quantos módulos forem necessários para cobrir toda a área de exposição.',
  ri_faq_answer_4:
    'Sempre da esquerda para a direita. Comece pelo primeiro módulo à esquerda e siga para a direita até o fim da prateleira.',
  ri_faq_answer_5:
    'Sim. Fotografe o módulo inteiro, mesmo quando só um dos produtos for das categorias da pesquisa.',
  ri_faq_answer_6:
    'Ligue o flash nas ferramentas da câmera. Se ele causar reflexos nos produtos, desligue e ajuste o brilho tocando na tela.',
  ri_faq_answer_7:
    'Escolha a opção de freezer horizontal, posicione o celular acima do freezer e fotografe de cima para baixo.',
  ri_faq_answer_8:
    'Tire quantas fotos forem necessárias, da esquerda para a direita. Depois de cada foto, confirme que quer continuar tirando fotos do mesmo freezer horizontal.',
  ri_faq_answer_9:
    'Fotografe como uma prateleira: de frente, uma foto por módulo, da esquerda para a direita.',
  ri_faq_answer_10:
    'Sim. As fotos ficam salvas no seu celular e são enviadas assim que a conexão voltar. Até lá, não é possível analisar a qualidade nem ver o resultado.',
  ri_faq_answer_11:
    'Não. Só é possível enviar fotos tiradas com a câmera do Reconhecimento de Imagem.',
  ri_faq_answer_12:
    'Não. As fotos ficam somente no app e são excluídas do seu celular depois do envio.',
  ri_faq_answer_13:
    'O resumo das suas fotos é atualizado toda semana, às segundas-feiras. Se você começou a usar o Reconhecimento de Imagem há pouco tempo, seus primeiros resultados vão aparecer depois da próxima atualização.',
  ri_faq_question_1: 'Posso tirar fotos se meu celular estiver sem espaço?',
  ri_faq_question_2: 'Posso fotografar vários módulos em uma única foto?',
  ri_faq_question_3: 'Existe um limite de fotos por pesquisa?',
  ri_faq_question_4: 'Em que ordem devo fotografar os módulos?',
  ri_faq_question_5:
    'Preciso fotografar o módulo inteiro se ele tiver só um produto das categorias da pesquisa?',
  ri_faq_question_6: 'O que fazer quando a iluminação é ruim?',
  ri_faq_question_7: 'Como fotografar um freezer horizontal?',
  ri_faq_question_8: 'E se o freezer horizontal for comprido demais para uma única foto?',
  ri_faq_question_9: 'Como fotografar um freezer vertical?',
  ri_faq_question_10: 'Posso tirar fotos sem conexão com a internet?',
  ri_faq_question_11: 'Posso enviar fotos da galeria do meu celular?',
  ri_faq_question_12: 'As fotos ficam salvas na galeria do meu celular?',
  ri_faq_question_13: 'Por que minha performance ainda está vazia?',
  ri_faq_screen_header: 'Sua dúvida sobre o Reconhecimento de Imagem pode estar aqui:',
  ri_faq_training_button: 'Baixar o treinamento',
  finish_onboarding_download_error_message: 'Erro ao baixar o arquivo',
  finish_onboarding_downloading_description: 'Baixando o arquivo',
  finish_onboarding_footer_button: 'Entendi, ir para o app',
  finish_onboarding_footer_link: 'Baixar o treinamento',
  finish_onboarding_footer_title: 'Ficou com alguma dúvida?',
  finish_onboarding_front_option: 'De frente',
  finish_onboarding_launching_pdf_message: 'Abrindo o arquivo',
  finish_onboarding_module_option: 'Por módulo',
  finish_onboarding_no_blocking_option: 'Sem nada na frente',
  finish_onboarding_open_pdf_error_message: 'Erro ao abrir o arquivo',
  finish_onboarding_pdf_name: 'treinamento.pdf',
  finish_onboarding_start_download_message: 'Iniciando o download do arquivo',
  finish_onboarding_title: 'Lembre-se de que o sistema reconhece as fotos:',
  finish_onboarding_up_option: 'Viradas para cima',
  onboarding_go_forward: 'Pular',
  onboarding_page_one_description:
    'Use este modo quando tiver espaço suficiente para fotografar um módulo inteiro. Comece sempre pela esquerda e siga para a direita.',
  onboarding_page_one_title: 'Distância suficiente',
  onboarding_page_three_description:
    'Para produtos nesta área de exposição, tire as fotos de cima e com o celular deitado. Comece pela esquerda e siga para a direita.',
  onboarding_page_three_title: 'Freezer horizontal',
  onboarding_page_two_description:
    'Quando não tiver espaço, tire as fotos com o celular deitado, começando pelo topo do módulo e descendo.',
  onboarding_page_two_title: 'Distância insuficiente',
  beacons_camera_navbar_faq_description: 'Consulte as perguntas frequentes sobre o uso da câmera.',
  beacons_camera_navbar_faq_title: 'Perguntas frequentes',
  beacons_camera_tools_menu_angulation_description:
    'Posicione a câmera corretamente para tirar a melhor foto.',
  beacons_camera_tools_menu_angulation_title: 'Ajuste o ângulo',
  beacons_camera_tools_menu_discovery_description:
    'Acesse recursos extras para melhorar suas fotos da prateleira.',
  beacons_camera_tools_menu_discovery_title: 'Conheça as ferramentas da câmera',
  tutorial_modal_media_error_subtitle: 'Verifique sua conexão com a internet.',
  tutorial_modal_media_error_title: 'Não foi possível carregar a imagem',
  tutorial_modal_next: 'Avançar',
  tutorial_modal_start: 'Começar',
} satisfies Partial<TranslationTable>;
