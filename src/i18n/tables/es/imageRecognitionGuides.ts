import type { TranslationTable } from '@/i18n/TranslationTable';

export const imageRecognitionGuides = {
  ri_camera_tutorial_angle_description:
    'Mantén recta la línea horizontal amarilla para evitar fotos inclinadas.',
  ri_camera_tutorial_angle_title: 'Ángulo',
  ri_camera_tutorial_focus_exposure_description:
    'Toca para enfocar y ajusta el brillo si hay reflejos.',
  ri_camera_tutorial_focus_exposure_title: 'Iluminación',
  ri_camera_tutorial_guide_lines_description:
    'Usa las líneas amarillas para encuadrar el módulo dejando un margen.',
  ri_camera_tutorial_guide_lines_title: 'Líneas guía',
  ri_camera_tutorial_intro_description:
    'Mira cómo usar la cámara para fotografiar el módulo con más precisión',
  ri_camera_tutorial_intro_title: 'Toma bien las fotos desde el principio',
  ri_camera_tutorial_protocols_description:
    'Con un solo toque puedes cambiar el protocolo de la cámara.',
  ri_camera_tutorial_protocols_title: 'Cambia de protocolo',
  ri_camera_tutorial_see_tips: 'Ver consejos',
  ri_camera_tutorial_ultrawide_description:
    'Usa el ultra gran angular para captar hasta el doble de espacio.',
  ri_camera_tutorial_ultrawide_title: 'Gana espacio sin moverte',
  ri_faq_answer_1:
    'No. Cada foto se guarda en tu teléfono hasta que se envía, por eso la cámara necesita espacio libre. Elimina archivos o apps que ya no uses e inténtalo de nuevo.',
  ri_faq_answer_2:
    'No. Toma una foto por módulo. Si la foto muestra más de un módulo, es posible que los productos no se reconozcan correctamente.',
  ri_faq_answer_3:
    'No. Fotografía todos los módulos que hagan falta para cubrir toda el área de exhibición.',
  ri_faq_answer_4:
    'Siempre de izquierda a derecha. Comienza por el primer módulo de la izquierda y avanza hacia la derecha hasta el final del estante.',
  ri_faq_answer_5:
    'Sí. Fotografía el módulo completo, aunque solo uno de sus productos sea de las categorías de la encuesta.',
  ri_faq_answer_6:
    'Enciende el flash en las herramientas de la cámara. Si causa reflejos en los productos, apágalo y ajusta el brillo tocando la pantalla.',
  ri_faq_answer_7:
    'Elige la opción de congelador horizontal, coloca el teléfono encima del congelador y fotografía de arriba hacia abajo.',
  ri_faq_answer_8:
    'Toma todas las fotos que hagan falta, de izquierda a derecha. Después de cada foto, confirma que quieres seguir tomando fotos del mismo congelador horizontal.',
  ri_faq_answer_9: 'Igual que un estante: de frente, una foto por módulo, de izquierda a derecha.',
  ri_faq_answer_10:
    'Sí. Las fotos se guardan en tu teléfono y se envían en cuanto vuelve la conexión. Hasta entonces no es posible analizar su calidad ni ver el resultado.',
  ri_faq_answer_11:
    'No. Solo se pueden enviar fotos tomadas con la cámara de Reconocimiento de Imagen.',
  ri_faq_answer_12:
    'No. Las fotos quedan solo en la app y se eliminan de tu teléfono después de enviarse.',
  ri_faq_answer_13:
    'El resumen de tus fotos se actualiza cada semana, los lunes. Si acabas de comenzar a usar Reconocimiento de Imagen, tus primeros resultados aparecerán después de la próxima actualización.',
  ri_faq_question_1: '¿Puedo tomar fotos si mi teléfono no tiene espacio?',
  ri_faq_question_2: '¿Puedo fotografiar varios módulos en una sola foto?',
  ri_faq_question_3: '¿Hay un límite de fotos por encuesta?',
  ri_faq_question_4: '¿En qué orden debo fotografiar los módulos?',
  ri_faq_question_5:
    '¿Tengo que fotografiar todo el módulo si solo tiene un producto de las categorías de la encuesta?',
  ri_faq_question_6: '¿Qué hago si hay poca luz?',
  ri_faq_question_7: '¿Cómo fotografío un congelador horizontal?',
  ri_faq_question_8: '¿Y si el congelador horizontal es demasiado largo para una sola foto?',
  ri_faq_question_9: '¿Cómo fotografío un congelador vertical?',
  ri_faq_question_10: '¿Puedo tomar fotos sin conexión a internet?',
  ri_faq_question_11: '¿Puedo enviar fotos de la galería de mi teléfono?',
  ri_faq_question_12: '¿Las fotos se guardan en la galería de mi teléfono?',
  ri_faq_question_13: '¿Por qué mi rendimiento sigue vacío?',
  ri_faq_screen_header: 'Tu duda sobre Reconocimiento de Imagen puede estar aquí:',
  ri_faq_training_button: 'Descargar la capacitación',
  finish_onboarding_download_error_message: 'Error al descargar el archivo',
  finish_onboarding_downloading_description: 'Descargando el archivo',
  finish_onboarding_footer_button: 'Entendido, ir a la app',
  finish_onboarding_footer_link: 'Descargar la capacitación',
  finish_onboarding_footer_title: '¿Tienes alguna duda?',
  finish_onboarding_front_option: 'De frente',
  finish_onboarding_launching_pdf_message: 'Abriendo el archivo',
  finish_onboarding_module_option: 'Por módulo',
  finish_onboarding_no_blocking_option: 'Sin nada delante',
  finish_onboarding_open_pdf_error_message: 'Error al abrir el archivo',
  finish_onboarding_pdf_name: 'capacitacion.pdf',
  finish_onboarding_start_download_message: 'Iniciando la descarga del archivo',
  finish_onboarding_title: 'Recuerda que el sistema reconoce las fotos:',
  finish_onboarding_up_option: 'Hacia arriba',
  onboarding_go_forward: 'Omitir',
  onboarding_page_one_description:
    'Usa este modo cuando tengas espacio suficiente para fotografiar un módulo completo. Comienza siempre por la izquierda y avanza hacia la derecha.',
  onboarding_page_one_title: 'Distancia suficiente',
  onboarding_page_three_description:
    'Para los productos de esta área de exhibición, toma las fotos desde arriba y con el teléfono en horizontal. Comienza por la izquierda y avanza hacia la derecha.',
  onboarding_page_three_title: 'Congelador horizontal',
  onboarding_page_two_description:
    'Cuando no tengas espacio, toma las fotos con el teléfono en horizontal, comenzando por la parte de arriba del módulo y bajando.',
  onboarding_page_two_title: 'Distancia insuficiente',
  beacons_camera_navbar_faq_description:
    'Consulta las preguntas frecuentes sobre el uso de la cámara.',
  beacons_camera_navbar_faq_title: 'Preguntas frecuentes',
  beacons_camera_tools_menu_angulation_description:
    'Coloca bien la cámara para tomar la mejor foto.',
  beacons_camera_tools_menu_angulation_title: 'Ajusta el ángulo',
  beacons_camera_tools_menu_discovery_description:
    'Usa las funciones extra para mejorar tus fotos del estante.',
  beacons_camera_tools_menu_discovery_title: 'Conoce las herramientas de la cámara',
  tutorial_modal_media_error_subtitle: 'Revisa tu conexión a internet.',
  tutorial_modal_media_error_title: 'No se pudo cargar la imagen',
  tutorial_modal_next: 'Siguiente',
  tutorial_modal_start: 'Comenzar',
} satisfies Partial<TranslationTable>;
