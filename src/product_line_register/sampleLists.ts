/** A choice: `value` is stored, `label` is shown. */
export interface ProductLineOption {
  value: string;
  label: string;
}

/** The kinds of custom fields that the form tells apart; any other kind is shown as a list. */
export const CustomFieldType = { LIST: 1, YES_OR_NO: 4 } as const;

/** A further field that the product line asks for. */
export interface CustomField {
  /** The key under which the answer is stored. */
  chave: string;
  rotulo: string;
  type: number;
  ordem: number;
  /** The choices of a field that is a list. */
  data: string[];
}

const toBrand = (label: string): ProductLineOption => ({ value: label.toLowerCase(), label });

export const MOCK_BRANDS = ['Brisalva', 'Campoverde', 'Doceluz', 'Solvita', 'Ventomar'].map(
  toBrand,
);

export const MOCK_CATEGORIES: ProductLineOption[] = [
  { value: 'bebidas', label: 'Bebidas' },
  { value: 'alimentos', label: 'Alimentos' },
  { value: 'higiene-pessoal', label: 'Higiene pessoal' },
  { value: 'limpeza', label: 'Limpeza' },
  { value: 'eletronicos', label: 'Eletrônicos' },
];

export const MOCK_CUSTOM_FIELDS: CustomField[] = [
  {
    chave: 'campo_sabor',
    rotulo: 'Sabor',
    type: CustomFieldType.LIST,
    ordem: 1,
    data: ['Original', 'Limão', 'Laranja', 'Uva'],
  },
  {
    chave: 'campo_organico',
    rotulo: 'É orgânico?',
    type: CustomFieldType.YES_OR_NO,
    ordem: 2,
    data: [],
  },
  {
    chave: 'campo_tamanho',
    rotulo: 'Tamanho',
    type: CustomFieldType.LIST,
    ordem: 3,
    data: ['Pequeno', 'Médio', 'Grande', 'Extra Grande'],
  },
];
