import { settings } from '@/platform/settings';

/** The tenant's host name, such as "acme.mirvo.example" for the tenant "acme". */
export function getTenant(tenantName: unknown): string {
  const name = typeof tenantName === 'string' ? tenantName.trim() : '';
  if (!name) {
    throw new Error('Invalid tenant name. The tenant name must be a non-empty string.');
  }
  return `${name}.${settings.tenantDomain}`;
}

export const getTenantUrl = (tenantName: unknown): string => `https://${getTenant(tenantName)}`;
