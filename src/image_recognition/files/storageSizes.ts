import { files } from '@/platform/files/files';

const MEGABYTE = 2 ** 20;
const GIGABYTE = 2 ** 30;

/** Answers 0 for a negative or unknown size. */
export const bytesToMB = (bytes: number, decimals = 2): number =>
  Number.isFinite(bytes) && bytes >= 0 ? round(bytes / MEGABYTE, decimals) : 0;

export const formatBytesToMB = (bytes: number, decimals = 2): string =>
  `${bytesToMB(bytes, decimals).toFixed(decimals)} MB`;

export async function getFreeDiskStorageGB(decimals = 2): Promise<number> {
  return round((await files.getDiskSpace()).free / GIGABYTE, decimals);
}

export async function getTotalDiskCapacityGB(decimals = 2): Promise<number> {
  return round((await files.getDiskSpace()).total / GIGABYTE, decimals);
}

const round = (value: number, decimals: number): number =>
  Math.round(value * 10 ** decimals) / 10 ** decimals;
