import { md5 } from '@/image_recognition/state/ids/md5';

/** Shaped like a version 4 UUID, but its last group is the local time in hexadecimal. */
export function generateCustomSurveyUuid(): string {
  const digest = (limit?: number) =>
    md5(String(limit === undefined ? Math.random() : Math.round(limit * Math.random())));
  return [
    digest().slice(24, 32),
    digest().slice(0, 4),
    `4${digest(10).slice(0, 3)}`,
    digest(1003).slice(7, 11),
    getTimeDigits(new Date()),
  ].join('-');
}

function getTimeDigits(time: Date): string {
  const parts = [
    time.getMonth() + 1,
    time.getDate(),
    time.getHours(),
    time.getMinutes(),
    time.getSeconds(),
  ].map((part) => String(part).padStart(2, '0'));
  return Number(time.getFullYear() + parts.join('')).toString(16);
}
