const CALENDAR_DATE = /^(\d{4})-(\d{1,2})-(\d{1,2})$/;

/** Puts the day first; a text that is no date stays as it is. */
export function formatExecutionDate(text: string): string {
  const [, year, month, day] = CALENDAR_DATE.exec(text) ?? [];
  return year ? [day.padStart(2, '0'), month.padStart(2, '0'), year].join('/') : text;
}
