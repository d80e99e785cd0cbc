import type { StandInService } from './StandInService';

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
    const { pathname, search } = new URL(request.url ?? '/', 'http://localhost');
    if (pathname === '/last-visit/elsewhere') {
      const [host, port] = (request.headers.host ?? '').split(':');
      const otherHost = host === 'localhost' ? '127.0.0.1' : 'localhost';
      response
        .writeHead(302, { Location: `http://${otherHost}:${port}/last-visit${search}` })
        .end();
      return;
    }
    const status = Number(/^\/last-visit\/status\/(\d{3})$/.exec(pathname)?.[1] ?? 200);
    response
      .writeHead(status, { 'Content-Type': 'text/html; charset=utf-8' })
      .end(createPage(status));
  },
};

const createPage = (status: number) => `<!doctype html>
<html lang="en">
  <meta name="viewport" content="width=device-width" />
  <title>Last visits</title>
  <style>
    body { margin: 0; padding: 16px; background: #fff; font: 15px/1.5 system-ui, sans-serif; color: #1f0e3d; }
    h1 { font-size: 20px; }
    li { margin-bottom: 8px; }
    button { min-height: 44px; margin: 0 8px 8px 0; padding: 0 16px; font: inherit; }
    output { display: block; overflow-wrap: anywhere; }
  </style>
  <h1>Last visits</h1>
  <p>Point of sale <b id="shop"></b></p>
  <ul>
    <li>4 March, Ana Souza: 42 minutes, 5 tasks</li>
    <li>26 February, Ana Souza: 35 minutes, 4 tasks</li>
  </ul>
  <button id="ask">Show the access token</button>
  <button id="renew">Renew the access token</button>
  <button id="leave">Leave</button>
  <output id="token"></output>
  <script>
    const find = (id) => document.getElementById(id);
    const tellModule = (message) => parent.postMessage(message, '*');
    window.ReactNativeWebView = { postMessage: (posted) => tellModule({ posted }) };
    addEventListener('message', ({ source, data }) => source === parent && (0, eval)(data));

    find('shop').textContent = new URLSearchParams(location.search).get('posId');
    find('ask').onclick = () => {
      find('token').textContent = window.mirvoModule?.getAccessToken() ?? 'No access';
    };
    find('renew').onclick = () => window.ReactNativeWebView.postMessage('handleRenewAccessToken');
    find('leave').onclick = () => location.assign('/last-visit/exit');
    tellModule({ loaded: { address: location.href, status: ${status} } });
  </script>
</html>`;
