import { coverTouches } from '@/services/coverTouches';
import type { NativeNavigationModule } from '@/services/host/contract';

const REPEAT_MS = 500;

let last: { request: string; time: number } | undefined;

/** Call it when a screen of the module has opened: what the new one asks repeats nothing. */
export function forgetLastRequest(): void {
  last = undefined;
}

/**
 * The host's navigation without the second of two equal requests that a double tap sends. Asked
 * twice, the host would open a screen twice, or close the one below as well.
 */
export function askOnce(host: NativeNavigationModule): NativeNavigationModule {
  // Looks each operation up at its call: what the host lacks stays absent.
  return new Proxy({} as NativeNavigationModule, {
    get(_, name: keyof NativeNavigationModule) {
      const operation = host[name] as ((...args: unknown[]) => void) | undefined;
      // Each screen that opens has a title bar of its own, which needs its title, also an equal one.
      if (!operation || name === 'setScreenTitle') return operation;
      return (...args: unknown[]) => {
        const request = JSON.stringify([name, args]);
        const time = performance.now();
        if (request === last?.request && time - last.time < REPEAT_MS) return;
        // What the host closes may uncover another of the module's screens.
        coverTouches();
        operation.apply(host, args);
        last = { request, time };
      };
    },
  });
}
