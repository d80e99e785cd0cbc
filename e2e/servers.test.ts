const host = process.env.MIRVO_HOST!;

const answers = (address: string) =>
  fetch(address).then(
    () => true,
    () => false,
  );

test('the stand-in servers can be switched off and on while the page stays served', async () => {
  const page = await (await fetch(host)).text();
  const servers = `http://${/mirvoServers = '(.*)'/.exec(page)?.[1]}`;
  expect(await answers(servers)).toBe(true);

  await fetch(`${host}/servers/stop`, { method: 'POST' });
  expect([await answers(servers), await answers(host)]).toEqual([false, true]);

  await fetch(`${host}/servers/start`, { method: 'POST' });
  expect(await answers(servers)).toBe(true);
});
