import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';
import { getErrorMessage } from '@/services/getErrorMessage';

export interface SubscriptionHandle {
  unsubscribe(): void;
}

interface SyncStoreData {
  /** The open GraphQL subscriptions. */
  activeSubscriptions: SubscriptionHandle[];
}

interface SyncStoreActions {
  addSubscription(handle: SubscriptionHandle): void;
  clearSubscriptions(): void;
  reset(): void;
}

export const syncStoreInitialState: SyncStoreData = { activeSubscriptions: [] };

const log = (message: string) => auditStore('SyncStore', message, LoggerModules.IR_SYNC);

export const createSyncStoreActions: CreateActions<SyncStoreData, SyncStoreActions> = (
  update,
  read,
  store,
) => ({
  addSubscription: (handle) => {
    update({ activeSubscriptions: [...read().activeSubscriptions, handle] });
    log(`Subscription added (count: ${read().activeSubscriptions.length})`);
  },
  clearSubscriptions: () => {
    read().activeSubscriptions.forEach(endSubscription);
    update({ activeSubscriptions: [] });
  },
  reset: () => {
    read().clearSubscriptions();
    update(store.getInitialState(), true);
    log('Sync store reset to initial state');
  },
});

function endSubscription(handle: SubscriptionHandle): void {
  try {
    handle.unsubscribe();
  } catch (error) {
    auditLog(LoggerModules.IR_INFRA).error(
      `Error while clearing active subscriptions: ${getErrorMessage(error)}`,
    );
  }
}

export const useSyncStore = createStore<SyncStoreData & SyncStoreActions>((...operations) => ({
  ...syncStoreInitialState,
  ...createSyncStoreActions(...operations),
}));
