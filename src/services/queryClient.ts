import { QueryClient } from '@tanstack/react-query';

/** Lives as long as the process: what a server answered survives from one opening to the next. */
export const queryClient = new QueryClient();
