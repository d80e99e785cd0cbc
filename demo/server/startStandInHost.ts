import { StandInServers } from '../services/StandInServers';
import { standInServices } from '../services/standInServices';
import { ExportedPage } from './ExportedPage';
import type { Page } from './Page';
import { PageServer } from './PageServer';

/** Resolves to the page's address once the page can be used. Port 0 takes any free port. */
export async function startStandInHost(
  port: number,
  page: Page = new ExportedPage(),
): Promise<string> {
  const servers = new StandInServers(standInServices);
  const usedPort = await new PageServer(servers, page).listen(port);
  await servers.start();
  await page.start();
  return `http://localhost:${usedPort}`;
}
