import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';

interface DeviceStoreData {
  /** Whether the app runs on an emulator. */
  isVirtualDevice: boolean;
  /** Remote flag: whether the chest-freezer camera follows the motion sensors. */
  shouldUseFreezerAccelerometer: boolean;
}

interface DeviceStoreActions {
  setIsVirtualDevice(isVirtualDevice: boolean): void;
  setShouldUseFreezerAccelerometer(shouldUse: boolean): void;
  reset(): void;
}

export const deviceStoreInitialState: DeviceStoreData = {
  isVirtualDevice: false,
  shouldUseFreezerAccelerometer: false,
};

const log = (message: string) => auditStore('DeviceStore', message);

export const createDeviceStoreActions: CreateActions<DeviceStoreData, DeviceStoreActions> = (
  update,
  _read,
  store,
) => ({
  setIsVirtualDevice: (isVirtualDevice) => {
    update({ isVirtualDevice });
    log(`isVirtualDevice has been set to: ${isVirtualDevice}`);
  },
  setShouldUseFreezerAccelerometer: (shouldUseFreezerAccelerometer) => {
    update({ shouldUseFreezerAccelerometer });
    log(`shouldUseFreezerAccelerometer has been set to: ${shouldUseFreezerAccelerometer}`);
  },
  reset: () => {
    update(store.getInitialState(), true);
    log('Device store has been reset to initial state');
  },
});

export const useDeviceStore = createStore<DeviceStoreData & DeviceStoreActions>(
  (...operations) => ({
    ...deviceStoreInitialState,
    ...createDeviceStoreActions(...operations),
  }),
);
