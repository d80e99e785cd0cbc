import type { TranslationTable } from '@/i18n/TranslationTable';

export const imageRecognitionGuides = {
  ri_camera_tutorial_angle_description:
    'Halten Sie die gelbe waagerechte Linie gerade, damit das Foto nicht schräg wird.',
  ri_camera_tutorial_angle_title: 'Winkel',
  ri_camera_tutorial_focus_exposure_description:
    'Tippen Sie zum Scharfstellen und passen Sie bei Reflexionen die Helligkeit an.',
  ri_camera_tutorial_focus_exposure_title: 'Licht',
  ri_camera_tutorial_guide_lines_description:
    'Richten Sie das Modul an den gelben Linien aus und lassen Sie etwas Rand.',
  ri_camera_tutorial_guide_lines_title: 'Hilfslinien',
  ri_camera_tutorial_intro_description: 'So nehmen Sie das Modul mit der Kamera noch genauer auf',
  ri_camera_tutorial_intro_title: 'Von Anfang an die richtigen Fotos',
  ri_camera_tutorial_protocols_description:
    'Tippen Sie einmal, um den Modus der Kamera zu wechseln.',
  ri_camera_tutorial_protocols_title: 'Modus wechseln',
  ri_camera_tutorial_see_tips: 'Tipps ansehen',
  ri_camera_tutorial_ultrawide_description:
    'Mit dem Ultraweitwinkel passt bis zu doppelt so viel auf das Foto.',
  ri_camera_tutorial_ultrawide_title: 'Mehr im Bild ohne Schritt zurück',
  ri_faq_answer_1:
    'Nein. Jedes Foto bleibt bis zum Senden auf Ihrem Handy gespeichert, deshalb braucht die Kamera freien Speicherplatz. Löschen Sie Dateien oder Apps, die Sie nicht mehr nutzen, und versuchen Sie es erneut.',
  ri_faq_answer_2:
    'Nein. Nehmen Sie ein Foto pro Modul auf. Wenn ein Foto mehr als ein Modul zeigt, werden die Produkte möglicherweise nicht richtig erkannt.',
  ri_faq_answer_3:
    'Nein. Fotografieren Sie so viele Module, wie nötig sind, um die ganze Präsentationsfläche abzudecken.',
  ri_faq_answer_4:
    'Immer von links nach rechts. Beginnen Sie mit dem ersten Modul links und gehen Sie nach rechts bis zum Ende des Regals.',
  ri_faq_answer_5:
    'Ja. Fotografieren Sie das ganze Modul, auch wenn nur eines der Produkte zu den Kategorien der Erhebung gehört.',
  ri_faq_answer_6:
    'Schalten Sie in den Kamerafunktionen den Blitz ein. Wenn er sich auf den Produkten spiegelt, schalten Sie ihn aus und passen Sie die Helligkeit an, indem Sie auf den Bildschirm tippen.',
  ri_faq_answer_7:
    'Wählen Sie die Option „Tiefkühltruhe“, halten Sie das Handy über die Truhe und fotografieren Sie von oben nach unten.',
  ri_faq_answer_8:
    'Nehmen Sie von links nach rechts so viele Fotos auf, wie Sie brauchen. Bestätigen Sie nach jedem Foto, dass Sie dieselbe Tiefkühltruhe weiter fotografieren möchten.',
  ri_faq_answer_9:
    'Fotografieren Sie ihn wie ein Regal: von vorn, ein Foto pro Modul, von links nach rechts.',
  ri_faq_answer_10:
    'Ja. Die Fotos werden auf Ihrem Handy gespeichert und gesendet, sobald die Verbindung wieder da ist. Bis dahin können Sie weder die Qualität prüfen lassen noch das Ergebnis ansehen.',
  ri_faq_answer_11:
    'Nein. Sie können nur Fotos senden, die Sie mit der Kamera der Bilderkennung aufgenommen haben.',
  ri_faq_answer_12:
    'Nein. Die Fotos bleiben nur in der App und werden nach dem Senden von Ihrem Handy gelöscht.',
  ri_faq_answer_13:
    'Die Übersicht Ihrer Fotos wird jede Woche am Montag aktualisiert. Wenn Sie die Bilderkennung erst seit Kurzem nutzen, sehen Sie Ihre ersten Ergebnisse nach der nächsten Aktualisierung.',
  ri_faq_question_1: 'Kann ich Fotos aufnehmen, wenn der Speicher meines Geräts voll ist?',
  ri_faq_question_2: 'Kann ich mehrere Module auf einem Foto aufnehmen?',
  ri_faq_question_3: 'Ist die Zahl der Fotos pro Erhebung begrenzt?',
  ri_faq_question_4: 'In welcher Reihenfolge fotografiere ich die Module?',
  ri_faq_question_5:
    'Muss ich das ganze Modul fotografieren, wenn nur ein Produkt aus den Kategorien der Erhebung darin steht?',
  ri_faq_question_6: 'Was mache ich bei schlechtem Licht?',
  ri_faq_question_7: 'Wie fotografiere ich eine Tiefkühltruhe?',
  ri_faq_question_8: 'Was mache ich, wenn die Tiefkühltruhe zu lang für ein einziges Foto ist?',
  ri_faq_question_9: 'Wie fotografiere ich einen Gefrierschrank?',
  ri_faq_question_10: 'Kann ich ohne Internetverbindung Fotos aufnehmen?',
  ri_faq_question_11: 'Kann ich Fotos aus der Galerie meines Handys senden?',
  ri_faq_question_12: 'Werden die Fotos in der Galerie meines Handys gespeichert?',
  ri_faq_question_13: 'Warum ist meine Fotobilanz noch leer?',
  ri_faq_screen_header: 'Vielleicht finden Sie Ihre Frage zur Bilderkennung hier:',
  ri_faq_training_button: 'Schulung herunterladen',
  finish_onboarding_download_error_message: 'Fehler beim Herunterladen der Datei',
  finish_onboarding_downloading_description: 'Datei wird heruntergeladen',
  finish_onboarding_footer_button: 'Verstanden, zur App',
  finish_onboarding_footer_link: 'Schulung herunterladen',
  finish_onboarding_footer_title: 'Haben Sie noch Fragen?',
  finish_onboarding_front_option: 'Von vorn',
  finish_onboarding_launching_pdf_message: 'Datei wird geöffnet',
  finish_onboarding_module_option: 'Modul für Modul',
  finish_onboarding_no_blocking_option: 'Freie Sicht',
  finish_onboarding_open_pdf_error_message: 'Fehler beim Öffnen der Datei',
  finish_onboarding_pdf_name: 'schulung.pdf',
  finish_onboarding_start_download_message: 'Download der Datei beginnt',
  finish_onboarding_title: 'So erkennt das System Ihre Fotos am besten:',
  finish_onboarding_up_option: 'Aufrecht',
  onboarding_go_forward: 'Überspringen',
  onboarding_page_one_description:
    'Nutzen Sie diesen Modus, wenn Sie genug Abstand haben, um ein ganzes Modul zu fotografieren. Beginnen Sie immer links und gehen Sie nach rechts.',
  onboarding_page_one_title: 'Genug Abstand',
  onboarding_page_three_description:
    'Fotografieren Sie Produkte in der Truhe von oben und halten Sie das Handy quer. Beginnen Sie links und gehen Sie nach rechts.',
  onboarding_page_three_title: 'Tiefkühltruhe',
  onboarding_page_two_description:
    'Wenn Sie wenig Abstand haben, halten Sie das Handy quer. Beginnen Sie oben am Modul und arbeiten Sie sich nach unten vor.',
  onboarding_page_two_title: 'Zu wenig Abstand',
  beacons_camera_navbar_faq_description: 'Hier finden Sie Antworten auf Fragen zur Kamera.',
  beacons_camera_navbar_faq_title: 'Häufige Fragen',
  beacons_camera_tools_menu_angulation_description:
    'Halten Sie die Kamera richtig, dann gelingt das Foto am besten.',
  beacons_camera_tools_menu_angulation_title: 'Winkel anpassen',
  beacons_camera_tools_menu_discovery_description:
    'Mit diesen Extras werden Ihre Regalfotos noch besser.',
  beacons_camera_tools_menu_discovery_title: 'Kamerafunktionen entdecken',
  tutorial_modal_media_error_subtitle: 'Prüfen Sie Ihre Internetverbindung.',
  tutorial_modal_media_error_title: 'Bild konnte nicht geladen werden',
  tutorial_modal_next: 'Weiter',
  tutorial_modal_start: 'Starten',
} satisfies Partial<TranslationTable>;
