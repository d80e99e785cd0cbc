import { addDays, format } from 'date-fns';
import { getPreviousWeekStartAndEnd } from '@/services/dates/weeks';
import type { CloudFields } from '@/platform/cloud/DocumentCloud';
import { shops } from './shops';

const SCORES = [0.62, 0.71, 0.68, 0.8, 0.85];

/** The documents with a promoter's photo statistics; their last week has just ended. */
export function createPhotoDashboard(photoUrl: string): Record<string, CloudFields> {
  const { endOfWeek } = getPreviousWeekStartAndEnd();
  const getDay = (daysBefore: number) => format(addDays(endOfWeek, -daysBefore), 'yyyy-MM-dd');
  const example = (daysBefore: number, pos: string) => ({
    url: photoUrl,
    date: getDay(daysBefore),
    pos,
  });
  return {
    dashData: {
      goodImages: 51,
      badImages: 9,
      totalPos: 14,
      problems: { BAD_FOCUS: 5, OUT_OF_FRAME: 3, BAD_ANGLE: 1 },
      examples: {
        BAD_FOCUS: [example(1, shops[0].name), example(3, shops[1].name)],
        OUT_OF_FRAME: [example(2, shops[0].name)],
      },
    },
    history: {
      history: SCORES.map((score, week) => ({
        date: getDay(7 * (SCORES.length - 1 - week)),
        score,
      })),
    },
  };
}
