import type { Page } from 'playwright-core';

/**
 * Waits until an asynchronous question to the page is answered with yes, such as whether a file
 * exists. (`waitForFunction` would take the promise itself for a yes.)
 */
export async function waitForAnswer<Given>(
  page: Page,
  ask: (given: Given) => Promise<boolean>,
  given: Given,
): Promise<void> {
  const answer = ask as (given: unknown) => Promise<boolean>;
  while (!(await page.evaluate(answer, given))) await page.waitForTimeout(100);
}
