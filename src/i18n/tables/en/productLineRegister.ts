import type { TranslationTable } from '@/i18n/TranslationTable';

export const productLineRegister = {
  product_line_register_button_save: 'Save data',
  product_line_register_label_barcode: 'Bar code',
  product_line_register_label_brand: 'Brand',
  product_line_register_label_category: 'Category',
  product_line_register_label_name: 'Name',
  product_line_register_other_option: 'Other',
  product_line_register_placeholder: 'Select',
  product_line_register_section_custom_fields: 'CUSTOMIZED FIELDS',
  product_line_register_section_data: 'DATA',
} satisfies Partial<TranslationTable>;
