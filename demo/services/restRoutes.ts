import type { RestRoute } from './RestRoute';

/** Every feature adds the answers that its screens read. */
export const restRoutes: RestRoute[] = [];
