/** The tenant's name: what stands before the first dot of `client`, in upper and lower case. */
export const getTenantName = (client: string | undefined): string => client?.split('.')[0] ?? '';
