const host = process.env.MIRVO_HOST!;

test('the stand-in servers can be switched off and on while the page stays served', async () => {
  const page = await (await fetch(host)).text();
  const servers = `http://${/mirvoServers = '(.*)'/.exec(page)?.[1]}`;
  const unknown = `${servers}/webservices/api/nothing-here`;
  expect((await fetch(unknown)).status).toBe(404);

  await fetch(`${host}/servers/stop`, { method: 'POST' });
  try {
    await expect(fetch(unknown)).rejects.toThrow('fetch failed');
    expect((await fetch(host)).status).toBe(200);
  } finally {
    await fetch(`${host}/servers/start`, { method: 'POST' });
  }
  expect((await fetch(unknown)).status).toBe(404);
});
