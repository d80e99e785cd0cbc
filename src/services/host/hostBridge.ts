import type { HostBridge } from './contract';

declare global {
  /** In a browser, the page around the module plays the host and sets this. */
  var mirvoHost: HostBridge | undefined;
}

export const hostBridge: HostBridge = {
  getModule: (name) => globalThis.mirvoHost?.getModule(name),
  listen: (eventName, handler) => globalThis.mirvoHost?.listen(eventName, handler) ?? (() => {}),
};
