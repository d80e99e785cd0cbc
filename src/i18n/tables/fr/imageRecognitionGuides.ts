import type { TranslationTable } from '@/i18n/TranslationTable';

export const imageRecognitionGuides = {
  ri_camera_tutorial_angle_description:
    'Gardez la ligne horizontale jaune bien droite pour éviter les photos de biais.',
  ri_camera_tutorial_angle_title: 'Angle',
  ri_camera_tutorial_focus_exposure_description:
    'Touchez l’écran pour faire la mise au point et réglez la luminosité en cas de reflets.',
  ri_camera_tutorial_focus_exposure_title: 'Éclairage',
  ri_camera_tutorial_guide_lines_description:
    'Cadrez le module avec les lignes jaunes, en laissant une marge autour.',
  ri_camera_tutorial_guide_lines_title: 'Lignes de repère',
  ri_camera_tutorial_intro_description:
    'Découvrez comment utiliser l’appareil photo pour des photos de module plus précises',
  ri_camera_tutorial_intro_title: 'Réussissez vos photos du premier coup',
  ri_camera_tutorial_protocols_description: 'Un seul geste suffit pour changer de mode.',
  ri_camera_tutorial_protocols_title: 'Changez de mode',
  ri_camera_tutorial_see_tips: 'Voir les conseils',
  ri_camera_tutorial_ultrawide_description:
    'Utilisez l’ultra grand-angle pour photographier jusqu’à deux fois plus d’espace.',
  ri_camera_tutorial_ultrawide_title: 'Gagnez de l’espace sans bouger',
  ri_faq_answer_1:
    'Non. Chaque photo est enregistrée sur votre téléphone jusqu’à son envoi : il faut donc de l’espace libre. Supprimez les fichiers ou les applications que vous n’utilisez plus, puis réessayez.',
  ri_faq_answer_2:
    'Non. Prenez une photo par module. Si une photo montre plusieurs modules, les produits risquent d’être mal reconnus.',
  ri_faq_answer_3:
    'Non. Photographiez autant de modules que nécessaire pour couvrir toute la zone d’exposition.',
  ri_faq_answer_4:
    'Toujours de gauche à droite. Commencez par le premier module à gauche et avancez vers la droite jusqu’au bout du rayon.',
  ri_faq_answer_5:
    'Oui. Photographiez le module en entier, même si un seul de ses produits fait partie des catégories de l’enquête.',
  ri_faq_answer_6:
    'Activez le flash dans les outils photo. S’il crée des reflets sur les produits, désactivez-le et réglez la luminosité en touchant l’écran.',
  ri_faq_answer_7:
    'Choisissez l’option congélateur coffre, placez le téléphone au-dessus du congélateur et photographiez de haut en bas.',
  ri_faq_answer_8:
    'Prenez autant de photos que nécessaire, de gauche à droite. Après chaque photo, confirmez que vous voulez continuer à photographier le même congélateur coffre.',
  ri_faq_answer_9:
    'Photographiez-le comme un rayon : de face, une photo par module, de gauche à droite.',
  ri_faq_answer_10:
    'Oui. Les photos sont enregistrées sur votre téléphone et envoyées dès que la connexion revient. D’ici là, il n’est pas possible de contrôler leur qualité ni de voir le résultat.',
  ri_faq_answer_11:
    'Non. Seules les photos prises depuis la reconnaissance d’image peuvent être envoyées.',
  ri_faq_answer_12:
    'Non. Les photos restent uniquement dans l’application et sont supprimées de votre téléphone après l’envoi.',
  ri_faq_answer_13:
    'Le résumé de vos photos est mis à jour chaque semaine, le lundi. Si vous venez de commencer à utiliser la reconnaissance d’image, vos premiers résultats apparaîtront après la prochaine mise à jour.',
  ri_faq_question_1: 'Puis-je prendre des photos si mon téléphone n’a plus d’espace de stockage ?',
  ri_faq_question_2: 'Puis-je photographier plusieurs modules sur une seule photo ?',
  ri_faq_question_3: 'Y a-t-il une limite de photos par enquête ?',
  ri_faq_question_4: 'Dans quel ordre photographier les modules ?',
  ri_faq_question_5:
    'Dois-je photographier tout le module s’il ne contient qu’un seul produit des catégories de l’enquête ?',
  ri_faq_question_6: 'Que faire quand l’éclairage est mauvais ?',
  ri_faq_question_7: 'Comment photographier un congélateur coffre ?',
  ri_faq_question_8: 'Et si le congélateur coffre est trop long pour une seule photo ?',
  ri_faq_question_9: 'Comment photographier un congélateur vertical ?',
  ri_faq_question_10: 'Puis-je prendre des photos sans connexion Internet ?',
  ri_faq_question_11: 'Puis-je envoyer des photos de la galerie de mon téléphone ?',
  ri_faq_question_12: 'Les photos sont-elles enregistrées dans la galerie de mon téléphone ?',
  ri_faq_question_13: 'Pourquoi mes performances sont-elles encore vides ?',
  ri_faq_screen_header: 'Trouvez ici les réponses à vos questions sur la reconnaissance d’image :',
  ri_faq_training_button: 'Télécharger la formation',
  finish_onboarding_download_error_message: 'Erreur de téléchargement du fichier',
  finish_onboarding_downloading_description: 'Téléchargement du fichier',
  finish_onboarding_footer_button: 'Compris, aller à l’application',
  finish_onboarding_footer_link: 'Télécharger la formation',
  finish_onboarding_footer_title: 'Des questions ?',
  finish_onboarding_front_option: 'De face',
  finish_onboarding_launching_pdf_message: 'Ouverture du fichier',
  finish_onboarding_module_option: 'Par module',
  finish_onboarding_no_blocking_option: 'Sans obstacle',
  finish_onboarding_open_pdf_error_message: 'Erreur d’ouverture du fichier',
  finish_onboarding_pdf_name: 'formation.pdf',
  finish_onboarding_start_download_message: 'Début du téléchargement',
  finish_onboarding_title: 'N’oubliez pas, le système reconnaît les photos prises :',
  finish_onboarding_up_option: 'À l’endroit',
  onboarding_go_forward: 'Passer',
  onboarding_page_one_description:
    'Utilisez ce mode quand vous avez assez de place pour photographier un module entier. Commencez toujours par la gauche et avancez vers la droite.',
  onboarding_page_one_title: 'Recul suffisant',
  onboarding_page_three_description:
    'Pour les produits de cette zone d’exposition, prenez les photos d’en haut, avec le téléphone à l’horizontale. Commencez par la gauche et avancez vers la droite.',
  onboarding_page_three_title: 'Congélateur coffre',
  onboarding_page_two_description:
    'Quand vous manquez de place, prenez les photos avec le téléphone à l’horizontale, en partant du haut du module et en descendant.',
  onboarding_page_two_title: 'Recul insuffisant',
  beacons_camera_navbar_faq_description:
    'Consultez les questions fréquentes sur l’utilisation de l’appareil photo.',
  beacons_camera_navbar_faq_title: 'Questions fréquentes',
  beacons_camera_tools_menu_angulation_description:
    'Placez bien l’appareil photo pour réussir votre photo.',
  beacons_camera_tools_menu_angulation_title: 'Réglez l’angle',
  beacons_camera_tools_menu_discovery_description:
    'Accédez à d’autres fonctions pour améliorer vos photos de rayon.',
  beacons_camera_tools_menu_discovery_title: 'Découvrez les outils photo',
  tutorial_modal_media_error_subtitle: 'Vérifiez votre connexion Internet.',
  tutorial_modal_media_error_title: 'Impossible de charger l’image',
  tutorial_modal_next: 'Suivant',
  tutorial_modal_start: 'Commencer',
} satisfies Partial<TranslationTable>;
