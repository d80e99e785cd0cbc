import type { TranslationTable } from '@/i18n/TranslationTable';

export const imageRecognitionGuides = {
  ri_camera_tutorial_angle_description:
    'Keep the yellow horizontal line straight to avoid angled photos.',
  ri_camera_tutorial_angle_title: 'Angulation',
  ri_camera_tutorial_focus_exposure_description:
    'Tap to focus and adjust brightness if there are reflections.',
  ri_camera_tutorial_focus_exposure_title: 'Lighting',
  ri_camera_tutorial_guide_lines_description:
    'Use the yellow lines to frame the module with spacing.',
  ri_camera_tutorial_guide_lines_title: 'Guide Lines',
  ri_camera_tutorial_intro_description:
    'See how to use the camera to capture the module with more precision',
  ri_camera_tutorial_intro_title: 'Take the right photos from the start',
  ri_camera_tutorial_protocols_description:
    'With just one tap, you can switch the camera protocol.',
  ri_camera_tutorial_protocols_title: 'Switch protocols',
  ri_camera_tutorial_see_tips: 'See tips',
  ri_camera_tutorial_ultrawide_description:
    'Use the ultrawide lens to capture up to twice as much space.',
  ri_camera_tutorial_ultrawide_title: 'Gain space without moving',
  ri_faq_answer_1:
    'No. Each photo is saved on your phone until it is sent, so the camera needs free space. Delete files or apps that you no longer use and try again.',
  ri_faq_answer_2:
    'No. Take one photo per module. When a photo shows more than one module, the products may not be recognized correctly.',
  ri_faq_answer_3: 'No. Photograph as many modules as needed to cover the entire exposure area.',
  ri_faq_answer_4:
    'Always from left to right. Start with the first module on the left and move to the right until the end of the shelf.',
  ri_faq_answer_5:
    'Yes. Photograph the entire module, even when only one of its products belongs to the categories of the survey.',
  ri_faq_answer_6:
    'Turn on the flash in the camera tools. If it causes reflections on the products, turn it off and adjust the brightness by tapping the screen.',
  ri_faq_answer_7:
    'Choose the chest freezer option, position the phone above the freezer and photograph from top to bottom.',
  ri_faq_answer_8:
    'Take as many photos as needed, from left to right. After each photo, confirm that you want to continue taking photos of the same chest freezer.',
  ri_faq_answer_9:
    'Photograph it like a shelf: from the front, one photo per module, from left to right.',
  ri_faq_answer_10:
    'Yes. The photos are saved on your phone and sent as soon as the connection is back. Until then, it is not possible to check their quality or view the result.',
  ri_faq_answer_11: 'No. Only photos taken with the camera of Image Recognition can be sent.',
  ri_faq_answer_12:
    'No. The photos stay only in the app and are deleted from your phone after they are sent.',
  ri_faq_answer_13:
    'The summary of your photos is updated weekly, on Mondays. If you have just started to use Image Recognition, your first results will appear after the next update.',
  ri_faq_question_1: 'Can I take photos if my device is out of storage space?',
  ri_faq_question_2: 'Can I photograph several modules in a single photo?',
  ri_faq_question_3: 'Is there a limit of photos per survey?',
  ri_faq_question_4: 'In which order should I photograph the modules?',
  ri_faq_question_5:
    "Do I need to photograph the whole module if it has only one product of the survey's categories?",
  ri_faq_question_6: 'What should I do when the lighting is poor?',
  ri_faq_question_7: 'How do I photograph a chest freezer?',
  ri_faq_question_8: 'What if the chest freezer is too long for a single photo?',
  ri_faq_question_9: 'How do I photograph an upright freezer?',
  ri_faq_question_10: 'Can I take photos without an internet connection?',
  ri_faq_question_11: "Can I send photos from my phone's gallery?",
  ri_faq_question_12: "Are the photos saved in my phone's gallery?",
  ri_faq_question_13: 'Why is my performance still empty?',
  ri_faq_screen_header: 'Your question about Image Recognition may be here:',
  ri_faq_training_button: 'Download the training',
  finish_onboarding_download_error_message: 'Error while downloading file',
  finish_onboarding_downloading_description: 'Downloading file',
  finish_onboarding_footer_button: 'Got it, go to the App',
  finish_onboarding_footer_link: 'Download training',
  finish_onboarding_footer_title: 'Do you have any questions?',
  finish_onboarding_front_option: 'Facing foward',
  finish_onboarding_launching_pdf_message: 'Opening file',
  finish_onboarding_module_option: 'Per module',
  finish_onboarding_no_blocking_option: 'No blocks',
  finish_onboarding_open_pdf_error_message: 'Error while launching file',
  finish_onboarding_pdf_name: 'training.pdf',
  finish_onboarding_start_download_message: 'Starting file download',
  finish_onboarding_title: 'Remember the system recognizes the photos:',
  finish_onboarding_up_option: 'Facing up',
  onboarding_go_forward: 'Forward',
  onboarding_page_one_description:
    'Use this mode when you have enough space to photograph an entire module. Always start from the left and move to the right.',
  onboarding_page_one_title: 'Sufficient range',
  onboarding_page_three_description:
    'For products in this exhibition, take pictures from above and with your cell phone lying down. Start from the left and move to the right.',
  onboarding_page_three_title: 'Chest freezer',
  onboarding_page_two_description:
    "When you don't have space, take the photos with the phone lying down, starting from the top of the module and working down.",
  onboarding_page_two_title: 'Unsufficient range',
  beacons_camera_navbar_faq_description: 'Check the frequently asked questions about camera usage.',
  beacons_camera_navbar_faq_title: 'Frequently asked questions',
  beacons_camera_tools_menu_angulation_description:
    'Position the camera correctly for the best capture.',
  beacons_camera_tools_menu_angulation_title: 'Adjust the angle',
  beacons_camera_tools_menu_discovery_description:
    'Access extra features to improve your shelf photos.',
  beacons_camera_tools_menu_discovery_title: 'Discover camera tools',
  tutorial_modal_media_error_subtitle: 'Check your internet connection.',
  tutorial_modal_media_error_title: 'Unable to load image',
  tutorial_modal_next: 'Next',
  tutorial_modal_start: 'Start',
} satisfies Partial<TranslationTable>;
