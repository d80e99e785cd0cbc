import { serviceUrl } from '@/platform/network/serviceUrl';

/** Development tenants name their server by its address: "IP=10.0.0.5:8080/baxel-web". */
export function getSyncAddress(client: string): string {
  const host = client.includes('/baxel-web') ? client.replace('IP=', '') : client;
  return serviceUrl('ws', `${host}/sync`);
}
