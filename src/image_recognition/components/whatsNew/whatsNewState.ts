import type { WhatsNewKey } from '@/image_recognition/components/whatsNew/WhatsNewKey';
import { WhatsNewModalType } from '@/image_recognition/components/whatsNew/WhatsNewModalType';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { getTodayDate } from '@/services/dates/now';
import { Logger } from '@/services/host/hostModules';

const MMKV_WHATS_NEW_PREFIX = 'WHATS_NEW_';

export const getWhatsNewStorageKey = (modalKey: WhatsNewKey): string =>
  MMKV_WHATS_NEW_PREFIX + modalKey;

export interface Announcement {
  key: WhatsNewKey;
  type: WhatsNewModalType;
  /** The number of days on which a daily announcement is shown; 1 when absent. */
  maxShowCount?: number;
}

/** What the phone remembers of an announcement. */
interface WhatsNewState extends Announcement {
  /** False once the announcement must not be shown again. */
  enabled: boolean;
  showCount?: number;
  /** The day on which the announcement was last shown. */
  lastShownDate?: string;
}

/** Whether the announcement would be shown now; doesn't count as a show. */
export function isShowDue({ key, type }: Announcement): boolean {
  const state = readState(key);
  return !state || state.type !== type || isDue(state);
}

/** Whether the announcement is shown now; if so, counts the show. */
export function startShow(announcement: Announcement): boolean {
  const { key, type } = announcement;
  const state = loadState(announcement);
  log(key, `[useWhatsNew] - Loaded WhatsNew modal state: ${JSON.stringify(state)}`);

  if (state.type !== type) {
    log(key, `[${key}]: Type changed from ${state.type} to ${type}, resetting state`);
    Object.assign(state, { enabled: true, type });
    saveState(state);
  }
  if (!isDue(state)) return false;

  const next = countShow(state);
  log(key, `[${key}]: Updating modal state on show: ${JSON.stringify(next)}`);
  saveState(next);
  return true;
}

export function disable(announcement: Announcement): void {
  const { key } = announcement;
  saveState({ ...loadState(announcement), enabled: false });
  log(key, `[${key}]: Dismissing modal with "Don't show again" checked, disabling modal.`);
}

function isDue({ type, enabled, maxShowCount = 1, showCount = 0, lastShownDate }: WhatsNewState) {
  if (!enabled) return false;
  if (type === WhatsNewModalType.ONCE) return true;
  return showCount < maxShowCount && lastShownDate !== getTodayDate();
}

function countShow(state: WhatsNewState): WhatsNewState {
  const { key, type, maxShowCount = 1, showCount = 0 } = state;
  if (type === WhatsNewModalType.ONCE) return { enabled: false, key, type };
  return {
    ...state,
    showCount: showCount + 1,
    lastShownDate: getTodayDate(),
    enabled: showCount + 1 < maxShowCount,
  };
}

function loadState({ key, type, maxShowCount }: Announcement): WhatsNewState {
  const given = maxShowCount === undefined ? {} : { maxShowCount };
  const stored = readState(key);
  if (stored) return { ...stored, ...given };
  log(key, `[useWhatsNew] - No stored state found for modalKey: ${key}`);
  return { key, type, enabled: true, ...given };
}

function readState(key: WhatsNewKey): WhatsNewState | undefined {
  const text = keyValueStorage.getString(getWhatsNewStorageKey(key));
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    log(key, `[${key}]: Failed to parse stored data`);
    return undefined;
  }
}

const saveState = (state: WhatsNewState): void =>
  keyValueStorage.set(getWhatsNewStorageKey(state.key), JSON.stringify(state));

const log = (key: WhatsNewKey, message: string): void => Logger.audit(message, key);
