import { serviceUrl } from '@/platform/network/serviceUrl';
import { BaseURL } from '@/services/BaseURL';

const ABSOLUTE = /^([a-z][a-z\d+.-]*:)?[/\\]{2}/i;
const getServer = (address: string) => /^\w+:\/\/[^/\\?#]*/.exec(address)?.[0].toLowerCase();

/** Throws for any server but the tenant's and ours: the request carries the user's token. */
export function requireOwnService(client: string, baseURL: string, url = ''): void {
  const address = ABSOLUTE.test(url) ? url : baseURL;
  const own = [serviceUrl('http', client), ...Object.values(BaseURL)];
  if (!own.some((each) => getServer(each) === getServer(address))) {
    throw new Error('The access token only goes to the services of this module.');
  }
}
