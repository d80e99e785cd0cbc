import { useBeaconManagerStore } from '@/image_recognition/state/stores/useBeaconManagerStore';

type Actions = ReturnType<typeof useBeaconManagerStore.getState>;

/** Chooses the one beacon to show among those whose controls are on the screen. */
export const BeaconManager = {
  init: (options: Parameters<Actions['init']>[0]): void =>
    useBeaconManagerStore.getState().init(options),
  register: (registration: Parameters<Actions['register']>[0]): void =>
    useBeaconManagerStore.getState().register(registration),
  unregister: (id: string): void => useBeaconManagerStore.getState().unregister(id),
  setSuppressed: (suppressed: boolean): void =>
    useBeaconManagerStore.getState().setSuppressed(suppressed),
  dismiss: (id: string): void => useBeaconManagerStore.getState().dismiss(id),
  getActiveId: (): string | undefined => useBeaconManagerStore.getState().activeBeaconId,
  /** Runs the listener on each change, until the returned function is called. */
  subscribe: (listener: () => void): (() => void) => useBeaconManagerStore.subscribe(listener),
  reset: (): void => useBeaconManagerStore.getState().reset(),
};
