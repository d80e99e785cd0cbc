/** The part of `client` before the first dot, its letters unchanged. */
export const getTenantName = (client: string | undefined): string => client?.split('.')[0] ?? '';
