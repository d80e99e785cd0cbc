import type { Page } from 'playwright-core';
import type { mirvoPhone as MirvoPhone } from '@demo/host/mirvoPhone';
import { closeScreen, getCalls, openHost, openModule, waitForView } from './openModule';

declare const mirvoPhone: typeof MirvoPhone;

const HOME = 'ImageRecognitionHomeScreen';
const CAMERA = 'ImageRecognitionCameraScreen';
const VALIDATION = 'ImageRecognitionPhotoValidationScreen';

const openItem = (page: Page) =>
  page.getByRole('button', { name: 'ImageRecognitionHomeScreen', exact: true }).click();
const press = (page: Page, id: string) => page.getByTestId(id).click();

async function photograph(page: Page): Promise<void> {
  await waitForView(page, CAMERA);
  // A photo taken before the camera's first picture would be black.
  await page.waitForFunction(() => document.querySelector('video')?.videoWidth);
  await press(page, 'camera-screen-v2-capture-photo-button');
  await press(page, 'camera-preview-footer-confirm-button');
  await waitForView(page, VALIDATION);
}

/** The photographed modules by their numbers, with the names of their photos. */
const getModules = (page: Page) =>
  page.evaluate(() =>
    mirvoPhone.getModules().map(({ moduleIndex, photos }) => ({
      moduleIndex,
      photos: photos.map(({ uri }) => uri.split('/').at(-1)),
    })),
  );

test('a new promoter learns, photographs, and finds the photos again after the phone died', async () => {
  const page = await openHost();
  page.setDefaultTimeout(60_000);
  await page.evaluate(() => localStorage.setItem('default/tutorial.seen.ir.camera', 'true'));
  await openItem(page);
  await waitForView(page, 'ImageRecognitionOnboardingScreen');
  for (const text of ['Use this mode', 'When you don', 'For products in this']) {
    await page.getByText(text).waitFor();
    await press(page, 'onboarding-pagination-forward-arrow');
  }
  await page.getByText('Got it, go to the App').click();

  await waitForView(page, HOME);
  await press(page, 'home-screen-sufficient-mode-card');
  await photograph(page);
  await press(page, 'photo-validation-take-more-photos');
  await photograph(page);
  const modules = await getModules(page);
  expect(modules).toEqual([
    { moduleIndex: 1, photos: [expect.stringContaining('V2-1-1-1-STANDARD')] },
    { moduleIndex: 2, photos: [expect.stringContaining('V2-2-2-1-STANDARD')] },
  ]);

  // After a reload, the stand-in host opens the same screen again.
  await page.reload();
  await waitForView(page, VALIDATION);
  await page.getByText('Photo submission').first().waitFor();
  expect(await getModules(page)).toEqual(modules);
  expect(await page.evaluate(() => mirvoPhone.getRoutes())).toEqual([HOME, VALIDATION]);

  // Opened from the stand-in host's list, image recognition begins with a new survey.
  await closeScreen(page);
  await openItem(page);
  await waitForView(page, HOME);
  expect(await getModules(page)).toEqual([]);
});

test('the photo dashboard explains itself, shows a photo and gives the promoter back', async () => {
  const page = await openModule('ImageRecognitionMyPerformanceScreen');
  await page.getByText('Latest photos with alert').waitFor();
  await press(page, 'my-performance-header-help-button');
  await page.getByText('How is my photo evaluated?').waitFor();
  await page.getByTestId('header-left-icon').last().click();

  await page.getByText('View', { exact: true }).first().click();
  await waitForView(page, 'ImageRecognitionPhotoPreviewScreen');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await waitForView(page, 'ImageRecognitionMyPerformanceScreen');
  await page.getByTestId('header-left-icon').last().click();
  const calls = await getCalls(page);
  expect(calls.map(({ operation }) => operation)).toContain('leaveCurrentActivity');
});

test('a broken configuration has a way out', async () => {
  const page = await openModule('ImageRecognitionHomeScreen', { props: { configs: '{' } });
  await page.getByText('Please contact the Support Team').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  const calls = await getCalls(page);
  expect(calls.map(({ operation }) => operation)).toContain('leaveCurrentActivity');
});
