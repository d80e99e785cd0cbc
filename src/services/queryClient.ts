import { onlineManager, QueryClient } from '@tanstack/react-query';
import { network } from '@/platform/network';

// The library knows only a browser's network. What failed without one is asked for again with it.
onlineManager.setEventListener((setOnline) =>
  network.observe(({ internetReachable }) => setOnline(internetReachable !== false)),
);

/** Lives as long as the process: what a server answered survives from one opening to the next. */
export const queryClient = new QueryClient();
