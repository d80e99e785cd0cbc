import type { Page } from 'playwright-core';

/**
 * Waits until the page answers yes to a question that takes it time, such as whether a file lies
 * there. (`waitForFunction` takes the promise itself for a yes.)
 */
export async function waitForAnswer<Given>(
  page: Page,
  ask: (given: Given) => Promise<boolean>,
  given: Given,
): Promise<void> {
  const answer = ask as (given: unknown) => Promise<boolean>;
  while (!(await page.evaluate(answer, given))) await page.waitForTimeout(100);
}
