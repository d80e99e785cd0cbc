import { openModule } from './openModule';

const host = process.env.MIRVO_HOST!;

const answers = (address: string) =>
  fetch(address).then(
    () => true,
    () => false,
  );

// The tests that follow need the servers, too.
afterEach(() => fetch(`${host}/servers/start`, { method: 'POST' }));

test('the servers can be switched off and on while the page stays served, and a screen loads again', async () => {
  const page = await (await fetch(host)).text();
  const servers = `http://${/mirvoServers = '(.*)'/.exec(page)?.[1]}`;
  expect(await answers(servers)).toBe(true);

  await fetch(`${host}/servers/stop`, { method: 'POST' });
  expect([await answers(servers), await answers(host)]).toEqual([false, true]);
  const agreements = await openModule('AgreementsScreen');
  const tryAgain = agreements.getByText('Try again', { exact: true });
  await tryAgain.waitFor();

  await fetch(`${host}/servers/start`, { method: 'POST' });
  expect(await answers(servers)).toBe(true);
  await tryAgain.click();
  await agreements.getByText('Mercado Azul').waitFor();
});
