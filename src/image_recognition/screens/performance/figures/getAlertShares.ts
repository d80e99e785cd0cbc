import type { PhotoProblem } from '@/image_recognition/survey/cloud/dashboard/DashData';

/** The share that each problem has in all alerts, in percent. */
export function getAlertShares(problems: PhotoProblem[]) {
  const total = problems.reduce((sum, { count }) => sum + count, 0);
  return problems.map(({ key, count }) => {
    const share = total > 0 ? (100 * count) / total : 0;
    return { key, share, text: `${Math.round(share)}%` };
  });
}
