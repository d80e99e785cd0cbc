import type { HostBridge } from './contract';

declare global {
  /** A page that embeds the module in a browser plays the host under this name. */
  var mirvoHost: HostBridge | undefined;
}

export const hostBridge: HostBridge = {
  getModule: (name) => globalThis.mirvoHost?.getModule(name),
  listen: (eventName, handler) => globalThis.mirvoHost?.listen(eventName, handler) ?? (() => {}),
};
