import { coverTouches } from '@/services/coverTouches';
import type { NativeNavigationModule } from '@/services/host/contract';

const REPEAT_MS = 500;

let last: { request: string; time: number } | undefined;

/** Call it when a screen of the module has opened: its first request is never a repetition. */
export function forgetLastRequest(): void {
  last = undefined;
}

/**
 * The host's navigation, which ignores the second request of a double tap. Otherwise the host would
 * open a screen twice, or close the one below as well.
 */
export function askOnce(host: NativeNavigationModule): NativeNavigationModule {
  // Looks up each operation when it is needed, so that one the host lacks stays absent.
  return new Proxy({} as NativeNavigationModule, {
    get(_, name: keyof NativeNavigationModule) {
      const operation = host[name] as ((...args: unknown[]) => void) | undefined;
      // Each screen has a title bar of its own, so an equal title is no repetition.
      if (!operation || name === 'setScreenTitle') return operation;
      return (...args: unknown[]) => {
        const request = JSON.stringify([name, args]);
        const time = performance.now();
        if (request === last?.request && time - last.time < REPEAT_MS) return;
        // When the host closes a screen, another screen of the module may appear below the finger.
        coverTouches();
        operation.apply(host, args);
        last = { request, time };
      };
    },
  });
}
