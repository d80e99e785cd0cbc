import type { TranslationTable } from '@/i18n/TranslationTable';

export const productLineRegister = {
  product_line_register_button_save: 'Salvar dados',
  product_line_register_label_barcode: 'Código de barras',
  product_line_register_label_brand: 'Marca',
  product_line_register_label_category: 'Categoria',
  product_line_register_label_name: 'Nome',
  product_line_register_other_option: 'Outro',
  product_line_register_placeholder: 'Selecione',
  product_line_register_section_custom_fields: 'CAMPOS PERSONALIZADOS',
  product_line_register_section_data: 'DADOS',
} satisfies Partial<TranslationTable>;
