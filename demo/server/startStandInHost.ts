import { StandInServers } from '../services/StandInServers';
import { standInServices } from '../services/standInServices';
import { PageServer } from './PageServer';
import { getWebBundle } from './webBundle';

/** Gives the page's address as soon as the page can be used. Port 0 takes any free port. */
export async function startStandInHost(port: number): Promise<string> {
  const servers = new StandInServers(standInServices);
  const usedPort = await new PageServer(servers).listen(port);
  await servers.start();
  await getWebBundle();
  return `http://localhost:${usedPort}`;
}
