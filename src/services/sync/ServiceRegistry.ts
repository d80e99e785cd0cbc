type SyncModule = (type: string, payload: unknown) => Promise<void>;

const SYNC_MODULE = 0;

const services = new Map<number, SyncModule>();

/** Services that are registered at start-up, so that a test can register its own instead. */
export const ServiceRegistry = {
  SYNC_MODULE,

  add(key: number, service: SyncModule): void {
    if (services.has(key)) throw new Error('Service already registered for that symbol.');
    services.set(key, service);
  },

  get(key: number): SyncModule {
    const service = services.get(key);
    if (!service) throw new Error(`Unable to locate service. ${key}`);
    return service;
  },

  addSyncModule: (service: SyncModule): void => ServiceRegistry.add(SYNC_MODULE, service),
  getSyncModule: (): SyncModule => ServiceRegistry.get(SYNC_MODULE),
  clear: (): void => services.clear(),
};
