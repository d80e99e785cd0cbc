import type { TranslationTable } from '@/i18n/TranslationTable';

export const productLineRegister = {
  product_line_register_button_save: 'Enregistrer les données',
  product_line_register_label_barcode: 'Code-barres',
  product_line_register_label_brand: 'Marque',
  product_line_register_label_category: 'Catégorie',
  product_line_register_label_name: 'Nom',
  product_line_register_other_option: 'Autre',
  product_line_register_placeholder: 'Sélectionnez',
  product_line_register_section_custom_fields: 'CHAMPS PERSONNALISÉS',
  product_line_register_section_data: 'DONNÉES',
} satisfies Partial<TranslationTable>;
