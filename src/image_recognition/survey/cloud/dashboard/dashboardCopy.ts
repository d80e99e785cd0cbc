import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import {
  dashDataRecord,
  historyDataRecord,
  type Dashboard,
} from '@/image_recognition/survey/cloud/dashboard/DashData';
import { safeJsonParse } from '@/platform/json';

const { DASH_DATA, HISTORY_DATA, DASH_DATA_USER } = MMKVKeys;

/** Keeps the last dashboard on the phone, together with its user: the next user must not see it. */
export function saveDashboardCopy(user: string, { dashData, historyData }: Dashboard): void {
  // If the app ends in between, the half-written copy belongs to no user.
  keyValueStorage.remove(DASH_DATA_USER);
  keyValueStorage.set(DASH_DATA, JSON.stringify(dashData));
  keyValueStorage.set(HISTORY_DATA, JSON.stringify(historyData));
  keyValueStorage.set(DASH_DATA_USER, user);
}

export function getDashboardCopy(user: string): Dashboard {
  const isTheirs = keyValueStorage.getString(DASH_DATA_USER) === user;
  const read = (key: string) =>
    isTheirs ? safeJsonParse(keyValueStorage.getString(key) ?? '') : null;
  return {
    dashData: dashDataRecord.safeParse(read(DASH_DATA)).data ?? null,
    historyData: historyDataRecord.safeParse(read(HISTORY_DATA)).data ?? null,
  };
}
