import { round } from '@/image_recognition/files/round';
import { files } from '@/platform/files';

const GIGABYTE = 2 ** 30;

export async function getFreeDiskStorageGB(decimals = 2): Promise<number> {
  return round((await files.getDiskSpace()).free / GIGABYTE, decimals);
}

export async function getTotalDiskCapacityGB(decimals = 2): Promise<number> {
  return round((await files.getDiskSpace()).total / GIGABYTE, decimals);
}
