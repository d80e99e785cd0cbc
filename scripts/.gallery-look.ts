import { startStandInHost } from '/work/main/demo/server/startStandInHost';
import { launchBrowser } from '/work/main/scripts/launchBrowser';
async function run() {
  const address = await startStandInHost(0);
  const browser = await launchBrowser();
  for (const width of process.argv[2].split(',').map(Number)) {
    const page = await browser.newPage({ viewport: { width, height: 900 } });
    page.on('pageerror', (e) => console.log('PAGEERROR', e.stack));
    page.on('console', (m) => { if (['error','warning'].includes(m.type())) console.log(width, m.type(), m.text().slice(0, 600)); });
    await page.goto(address + '/?open=Gallery&os=' + (process.argv[3] ?? 'android'), { waitUntil: 'networkidle' });
    await page.waitForTimeout(1000);
    const height = await page.evaluate(() => Math.max(...[...document.querySelectorAll('#module *')].map((e) => e.scrollHeight)));
    const wide = await page.evaluate(() => [...document.querySelectorAll('#module *')].filter((e) => e.getBoundingClientRect().right > innerWidth + 1).length);
    console.log(width, 'height', height, 'outside', wide);
    await page.setViewportSize({ width, height: Math.min(height + 20, 16000) });
    await page.waitForTimeout(800);
    for (let y = 0, i = 0; y < height; y += 1800, i++)
      await page.screenshot({ path: `/tmp/g${width}-${i}.png`, clip: { x: 0, y, width, height: Math.min(1800, height + 20 - y) } });
    await page.close();
  }
  await browser.close();
  process.exit(0);
}
run().catch((e) => { console.error(e); process.exit(1); });
