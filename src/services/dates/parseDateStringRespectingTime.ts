import { parseISO } from 'date-fns/parseISO';

/** A bare date is that calendar day in every time zone: local midnight, not midnight in UTC. */
export function parseDateStringRespectingTime(text: string): Date {
  if (text.includes('T')) return parseISO(text);
  const [year, month, day] = text.split('-').map(Number);
  return new Date(year, month - 1, day);
}
