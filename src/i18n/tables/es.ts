import type { TranslationTable } from '@/i18n/TranslationTable';

export const TranslationTableEs: Partial<TranslationTable> = {
  ok: 'OK',
  cancel: 'Cancelar',
  try_again: 'Intentar de nuevo',
};
