import { round } from '@/image_recognition/files/round';

const MEGABYTE = 2 ** 20;

/** 0 for what is no size. */
export const bytesToMB = (bytes: number, decimals = 2): number =>
  Number.isFinite(bytes) && bytes >= 0 ? round(bytes / MEGABYTE, decimals) : 0;

export const formatBytesToMB = (bytes: number, decimals = 2): string =>
  `${bytesToMB(bytes, decimals).toFixed(decimals)} MB`;
