import type { TranslationTable } from '@/i18n/TranslationTable';

export const TranslationTableDe: Partial<TranslationTable> = {
  ok: 'OK',
  cancel: 'Abbrechen',
  try_again: 'Erneut versuchen',
};
