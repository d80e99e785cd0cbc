import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';

/** The translation key that `Resources` holds under this name, if there is one. */
export const getResourceKey = (name: string): string | undefined =>
  (Resources as Record<string, string>)[name];

const translate = (name: string): string => i18n.t(getResourceKey(name) ?? name);

/** The question with this number, and its answer. */
export const getTranslatedMessage = (number: string) => ({
  question: translate(`RI_FAQ_QUESTION_${number}`),
  answer: translate(`RI_FAQ_ANSWER_${number}`),
});
