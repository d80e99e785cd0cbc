import { openModule } from './openModule';

test.each([360, 800])(
  'the gallery fits a page of %i points and warns of nothing',
  async (width) => {
    const page = await openModule('Gallery', { width });
    const warnings: string[] = [];
    page.on('console', (message) => message.type() === 'warning' && warnings.push(message.text()));
    await page.reload();
    await page.getByText('EmptyBox').waitFor();

    const isTooWide = await page
      .getByTestId('gallery')
      .evaluate(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth);
    expect(isTooWide).toBe(false);
    expect(warnings).toEqual([]);
  },
);
