import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';

interface SessionStoreData {
  irParams: IRParams | null;
}

interface SessionStoreActions {
  setIrParams(params: IRParams): void;
  reset(): void;
}

export const sessionStoreInitialState: SessionStoreData = { irParams: null };

const log = (message: string) => auditStore('SessionStore', message);

export const createSessionStoreActions: CreateActions<SessionStoreData, SessionStoreActions> = (
  update,
  _read,
  store,
) => ({
  setIrParams: (irParams) => {
    update({ irParams });
    log(`irParams has been set to: ${stringifyForLog(irParams)}`);
  },
  reset: () => {
    update(store.getInitialState(), true);
    log('Session store has been reset to initial state');
  },
});

export const useSessionStore = createStore<SessionStoreData & SessionStoreActions>(
  (...operations) => ({
    ...sessionStoreInitialState,
    ...createSessionStoreActions(...operations),
  }),
);
