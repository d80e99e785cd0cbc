import { parseArgs } from 'node:util';
import { parseLaunch, toSearch } from '../demo/host/launch';
import { startStandInHost } from '../demo/server/startStandInHost';
import { launchBrowser } from './launchBrowser';

const HELP = `Takes a picture of a screen of the module, from a running "npm start" or one of its own.

  npx tsx scripts/screenshot.ts --open StrategyListScreen --props '{"posId":7}' --out /tmp/x.png

  --open NAME       what the host opens; without it, the stand-in host's own page
  --props JSON      the properties that the host passes
  --os android|ios  --lang pt-BR  --width 360  --height 800
  --click SELECTOR  pressed before the picture, in the given order; may be repeated
                    ("text=Save", "[data-testid=save-button]")
  --out FILE        screenshot.png when absent`;

const { values } = parseArgs({
  options: {
    open: { type: 'string' },
    props: { type: 'string', default: '{}' },
    os: { type: 'string', default: 'android' },
    lang: { type: 'string', default: 'en-US' },
    width: { type: 'string', default: '360' },
    height: { type: 'string', default: '800' },
    click: { type: 'string', multiple: true, default: [] },
    out: { type: 'string', default: 'screenshot.png' },
    help: { type: 'boolean' },
  },
});

async function takeScreenshot(): Promise<void> {
  const address = (await findRunningHost()) ?? (await startStandInHost(0));
  const browser = await launchBrowser();
  const page = await browser.newPage({
    viewport: { width: Number(values.width), height: Number(values.height) },
  });
  page.on('pageerror', (error) => console.error(`Page error: ${error.stack}`));
  page.on('console', (message) => {
    if (message.type() === 'error') console.error(`Console error: ${message.text()}`);
  });

  const query = new URLSearchParams({ props: values.props, os: values.os, lang: values.lang });
  if (values.open) query.set('open', values.open);
  await page.goto(address + toSearch(parseLaunch(`?${query}`)), { waitUntil: 'networkidle' });
  for (const selector of values.click) await page.click(selector, { timeout: 60_000 });
  // Waits for animations, pictures and fonts.
  await page.waitForTimeout(700);
  await page.screenshot({ path: values.out });
  await browser.close();
  console.log(values.out);
}

async function findRunningHost(): Promise<string | undefined> {
  const address = `http://localhost:${process.env.PORT || 8081}`;
  const page = await fetch(address).then(
    (answer) => answer.text(),
    () => '',
  );
  return page.includes('mirvoServers') ? address : undefined;
}

if (values.help) {
  console.log(HELP);
} else {
  takeScreenshot().then(
    () => process.exit(0),
    (error) => {
      console.error(error instanceof Error ? error.message : error);
      process.exit(1);
    },
  );
}
