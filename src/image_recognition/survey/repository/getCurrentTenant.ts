import { getTenantName } from '@/services/getTenantName';
import { AccessInfo } from '@/services/host/hostModules';

/** The tenant that is logged in now, in lower case; fails when the host can't tell. */
export async function getCurrentTenant(): Promise<string> {
  const { client } = await AccessInfo.currentAccess();
  // The tenant is part of a host name, where upper and lower case mean the same.
  return getTenantName(client).toLowerCase();
}
