import { getTenantName } from '@/services/getTenantName';
import { AccessInfo } from '@/services/host/hostModules';

/** The tenant of the account that the host has now, in lower case; fails when the host can't tell. */
export async function getCurrentTenant(): Promise<string> {
  const { client } = await AccessInfo.currentAccess();
  // Part of a host name, which is the same in upper and lower case.
  return getTenantName(client).toLowerCase();
}
