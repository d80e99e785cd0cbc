import type { TranslationTable } from '@/i18n/TranslationTable';

export const productLineRegister = {
  product_line_register_button_save: 'Daten speichern',
  product_line_register_label_barcode: 'Barcode',
  product_line_register_label_brand: 'Marke',
  product_line_register_label_category: 'Kategorie',
  product_line_register_label_name: 'Name',
  product_line_register_other_option: 'Sonstiges',
  product_line_register_placeholder: 'Auswählen',
  product_line_register_section_custom_fields: 'ZUSATZFELDER',
  product_line_register_section_data: 'DATEN',
} satisfies Partial<TranslationTable>;
