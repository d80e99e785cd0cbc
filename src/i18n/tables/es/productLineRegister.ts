import type { TranslationTable } from '@/i18n/TranslationTable';

export const productLineRegister = {
  product_line_register_button_save: 'Guardar datos',
  product_line_register_label_barcode: 'Código de barras',
  product_line_register_label_brand: 'Marca',
  product_line_register_label_category: 'Categoría',
  product_line_register_label_name: 'Nombre',
  product_line_register_other_option: 'Otro',
  product_line_register_placeholder: 'Selecciona',
  product_line_register_section_custom_fields: 'CAMPOS PERSONALIZADOS',
  product_line_register_section_data: 'DATOS',
} satisfies Partial<TranslationTable>;
