import { StandInServers } from '../services/StandInServers';
import { standInServices } from '../services/standInServices';
import { PageServer } from './PageServer';

/** Gives the page's address as soon as the page can be used. Port 0 takes any free port. */
export async function startStandInHost(port: number): Promise<string> {
  const servers = new StandInServers(standInServices);
  const pages = new PageServer(servers, Boolean(process.env.KEEP_PAGE));
  const usedPort = await pages.listen(port);
  await servers.start();
  await pages.build();
  return `http://localhost:${usedPort}`;
}
