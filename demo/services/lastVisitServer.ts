import { format, subDays } from 'date-fns';
import { getStrategyAtShop, strategies } from '../data/perfectStore/strategies';
import { includeBonus, scorePillars } from '../data/perfectStore/scorePillar';
import { shops } from '../data/shops';
import type { StandInService } from './StandInService';

/** The shop's earlier visits, latest first. */
const VISITS = [
  { daysAgo: 7, minutes: 42, tasks: 5 },
  { daysAgo: 14, minutes: 35, tasks: 4 },
  { daysAgo: 28, minutes: 51, tasks: 5 },
];

/**
 * The page that tells of a shop's last visits. It asks the module for the access token as the real
 * one does. Since it stands in a frame, it also reports its address and status, and runs the
 * scripts that a phone's web view would run in it.
 *
 * `/last-visit/status/500` answers with that status, `/last-visit/elsewhere` leads to the same page
 * under the machine's other name, and `/last-visit/exit` is where the user leaves.
 */
export const lastVisitServer: StandInService = {
  path: '/last-visit',
  handle: (request, response) => {
    const { pathname, search, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    if (pathname === '/last-visit/elsewhere') {
      const [host, port] = (request.headers.host ?? '').split(':');
      const otherHost = host === 'localhost' ? '127.0.0.1' : 'localhost';
      response
        .writeHead(302, { Location: `http://${otherHost}:${port}/last-visit${search}` })
        .end();
      return;
    }
    const status = Number(/^\/last-visit\/status\/(\d{3})$/.exec(pathname)?.[1] ?? 200);
    const posId = Number(searchParams.get('posId'));
    response
      .writeHead(status, { 'Content-Type': 'text/html; charset=utf-8' })
      .end(createPage(status, posId));
  },
};

function describeVisits(posId: number): string {
  const { name, pillars } = getStrategyAtShop(strategies[0], posId);
  return VISITS.map(({ daysAgo, minutes, tasks }) => {
    const { achievedScore } = includeBonus(scorePillars(pillars, daysAgo));
    return `<li>
      <h2>${format(subDays(new Date(), daysAgo), 'd MMMM yyyy')}</h2>
      <p>Ana Souza, ${minutes} minutes, ${tasks} of 5 tasks</p>
      <p>${name} <b>${achievedScore}</b></p>
    </li>`;
  }).join('');
}

const createPage = (status: number, posId: number) => `<!doctype html>
<html lang="en">
  <meta name="viewport" content="width=device-width" />
  <title>Last visits</title>
  <style>
    body { margin: 0; padding: 16px; background: #f7f8fa; font: 15px/1.5 system-ui, sans-serif; color: #1f0e3d; }
    h1 { margin: 0 0 4px; font-size: 20px; }
    h2 { margin: 0; font-size: 16px; }
    p { margin: 0; color: #5b5570; }
    ul { margin: 16px 0 24px; padding: 0; list-style: none; }
    li { margin-bottom: 8px; padding: 12px 16px; border-radius: 8px; background: #fff; box-shadow: 0 1px 3px #1f0e3d33; }
    b { color: #1f0e3d; }
    summary { color: #5b5570; font-size: 13px; }
    button { min-height: 44px; margin: 0 8px 8px 0; padding: 0 16px; border: 1px solid #c9c5d6; border-radius: 8px; background: #fff; font: inherit; }
    output { display: block; overflow-wrap: anywhere; }
  </style>
  <button id="leave">‹ Back</button>
  <h1>${shops.find(({ id }) => id === posId)?.name ?? 'Last visits'}</h1>
  <p>Point of sale ${posId}</p>
  <ul>${describeVisits(posId)}</ul>
  <details>
    <summary>For tests: what the page asks of the module</summary>
    <button id="ask">Show the access token</button>
    <button id="renew">Renew the access token</button>
    <output id="token"></output>
  </details>
  <script>
    const find = (id) => document.getElementById(id);
    const tellModule = (message) => parent.postMessage(message, '*');
    window.ReactNativeWebView = { postMessage: (posted) => tellModule({ posted }) };
    addEventListener('message', ({ source, data }) => source === parent && (0, eval)(data));

    find('ask').onclick = () => {
      find('token').textContent = window.mirvoModule?.getAccessToken() ?? 'No access';
    };
    find('renew').onclick = () => window.ReactNativeWebView.postMessage('handleRenewAccessToken');
    find('leave').onclick = () => location.assign('/last-visit/exit');
    tellModule({ loaded: { address: location.href, status: ${status} } });
  </script>
</html>`;
