import type { TranslationTable } from '@/i18n/TranslationTable';

export const TranslationTableFr: Partial<TranslationTable> = {
  ok: 'OK',
  cancel: 'Annuler',
  try_again: 'Réessayer',
};
