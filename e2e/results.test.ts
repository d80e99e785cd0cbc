import type { Page } from 'playwright-core';
import type { EditSurveyVariables } from '@/image_recognition/survey/graphql/documents/editSurveyDocument';
import { getCalls, openHost, openModule, pressBack, typeOver, waitForView } from './openModule';

const LIST = 'ImageRecognitionResultListScreen';

const press = (page: Page, id: string) => page.getByTestId(id).last().click();
const product = (ean: number) => `result-card-item-${ean}`;

/** Waits until the whole element can be seen without scrolling. */
const waitForSight = (page: Page, id: string) =>
  page.waitForFunction((testId) => {
    const place = document.querySelector(`[data-testid="${testId}"]`)?.getBoundingClientRect();
    return place && place.top >= 0 && place.bottom <= window.innerHeight;
  }, id);

/** Whether nothing but the search field stands above the list. */
const isSearchAtTop = () =>
  document.querySelector('[data-testid="result-name-input"]')!.getBoundingClientRect().top < 50;

/** Whether the counter "1/2" is on the photo itself, which can be smaller than its page. */
function isCounterOnPhoto() {
  const photos = document.querySelector('[data-testid="result-photos"]')!;
  const photo = photos.querySelector('img');
  const counter = Array.from(photos.querySelectorAll('div')).findLast(
    ({ innerText }) => innerText === '1/2',
  );
  if (!photo?.naturalWidth || !counter) return false;
  const page = photo.getBoundingClientRect();
  const height = Math.min(page.height, (page.width * photo.naturalHeight) / photo.naturalWidth);
  return counter.getBoundingClientRect().bottom < page.top + (page.height + height) / 2;
}

/** The corrections that the service has received for the survey that was finished last. */
async function getCorrections(page: Page) {
  const servers = await page.evaluate(() => window.mirvoServers);
  const answer = await fetch(`http://${servers}/recognition`);
  const { edits } = (await answer.json()) as { edits: EditSurveyVariables[] };
  const calls = await getCalls(page);
  const { args } = calls.findLast(({ operation }) => operation === 'finishWithResult')!;
  const { integrationId } = args[0] as { integrationId: string };
  return edits
    .filter(({ surveyPk }) => surveyPk === integrationId)
    .map(({ products = [] }) =>
      products.map(({ ean, changes }) => [
        ean,
        ...changes.map(({ field, booleanValue, floatValue, intValue }) =>
          [field, booleanValue ?? floatValue ?? intValue].join(' '),
        ),
      ]),
    );
}

const waitForHandover = (page: Page) =>
  page.waitForFunction(() =>
    (globalThis.mirvoHost as unknown as { calls: { operation: string }[] }).calls.some(
      ({ operation }) => operation === 'finishWithResult',
    ),
  );

test('from the photo to the corrected result', async () => {
  const page = await openHost();
  page.setDefaultTimeout(60_000);
  await page.evaluate(() => {
    localStorage.setItem('default/imagerecognition.onboarding.seen.key', 'true');
    localStorage.setItem('default/tutorial.seen.ir.camera', 'true');
  });
  await page.getByRole('button', { name: 'ImageRecognitionHomeScreen', exact: true }).click();
  await press(page, 'home-screen-sufficient-mode-card');
  // A photo taken before the camera's first picture would be black.
  await page.waitForFunction(() => document.querySelector('video')?.videoWidth);
  await press(page, 'camera-screen-v2-capture-photo-button');
  await press(page, 'camera-preview-footer-confirm-button');
  await page.getByText('Ready to be sent to Image Recognition').waitFor();
  await press(page, 'photo-validation-send-survey');
  await press(page, 'bottom-sheet-confirm-send-button');
  await waitForView(page, LIST);

  await press(page, 'result-sort-button');
  await page.getByText('Sort products').waitFor();
  // A sheet that is a slider itself hides its buttons from an iPhone's screen reader.
  expect(await page.getByRole('slider').count()).toBe(0);
  // A screen reader would find the whole list before the sheet.
  const listButton = page.getByRole('button', { name: 'Confirm the result' });
  await listButton.waitFor({ state: 'detached' });
  await pressBack(page);
  await page.getByText('Sort products').waitFor({ state: 'detached' });
  await listButton.waitFor();

  await press(page, product(7891000100110));
  await page.getByRole('combobox').click();
  await page.getByRole('menuitem').first().waitFor();
  await pressBack(page);
  await page.getByRole('menuitem').first().waitFor({ state: 'detached' });
  await typeOver(page, 'result-form-facing', '7');
  await page.getByText('Save', { exact: true }).click();
  await waitForView(page, LIST);

  // The product is on the shelf after all, and it is the only one in its tab.
  await typeOver(page, 'result-name-input', 'apple');
  await page.getByText('Missing (1)').waitFor();
  await waitForSight(page, product(7891000100127));
  await press(page, product(7891000100127));
  await page.getByRole('radio', { name: 'Available' }).click();
  await page.getByText('Save', { exact: true }).click();
  await page.getByText('Available (1)').waitFor();
  await page.getByTestId(product(7891000100127)).waitFor();
  await press(page, 'result-name-input-clear');
  await page.getByText('Available (8)').waitFor();

  await press(page, 'mass-edit-select-button');
  // "Confirm the result" comes to lie where this button was.
  await page.getByText('Cancel selection').dblclick();
  await press(page, 'mass-edit-select-button');
  await press(page, product(7891000100103));
  await press(page, product(7891000200117));
  await press(page, 'result-list-secondary-button');
  await press(page, 'result-list-presence-radio-button-outofstock');
  await press(page, 'bottom-sheet-submit-button');
  await page.getByText('The edit was saved successfully').waitFor();
  await page.getByText('Missing (4)').waitFor();

  await page.getByText('Confirm the result').click();
  await page.getByText('Success!').waitFor();
  await waitForHandover(page);
  const leftTheShelf = [
    'PRESENCE_SHELF false',
    'FACING_SHELF 0',
    'FACING_SHELF_CM 0',
    'FACING_LINEAR_SHELF 0',
  ];
  const leftThePallet = [
    'PRESENCE_PALLET false',
    'FACING_PALLET 0',
    'FACING_PALLET_CM 0',
    'FACING_LINEAR_PALLET 0',
  ];
  expect(await getCorrections(page)).toEqual([
    [
      ['7891000100110', 'FACING_SHELF 7'],
      ['7891000100127', 'PRESENCE_SHELF true', 'PRESENCE_TEXT '],
      ['7891000100103', ...leftTheShelf, ...leftThePallet],
      ['7891000200117', ...leftTheShelf],
    ],
  ]);
});

test('filters that leave nothing, the way back, and a result that is only looked at', async () => {
  const page = await openModule('Results', { os: 'ios', props: { resultLevel: 'VIEW' } });
  page.setDefaultTimeout(60_000);
  await waitForView(page, LIST);
  await page.waitForFunction(isCounterOnPhoto);
  await press(page, 'result-filter-button');
  await press(page, 'preset-bottom-sheet-content-option-own');
  await press(page, 'preset-bottom-sheet-content-option-category');
  // Pressed at once, while the sheet that has to open again is still closing.
  await page.getByText('Waters', { exact: true }).dispatchEvent('click');
  await press(page, 'bottom-sheet-submit-button');
  await page.getByText('Available (2)').waitFor();
  await page.waitForFunction(isSearchAtTop);
  // The next chip comes to lie where the first one was.
  await page.getByTestId('active-filter-chip').first().dblclick();
  await page.getByText('Available (3)').waitFor();

  await page.getByTestId('result-name-input').fill('no such product');
  await page.getByText('No results found').waitFor();
  await page.getByText('View all products').dblclick();
  await page.getByText('Available (7)').waitFor();

  await page.getByText('Close result').click();
  await waitForHandover(page);
  expect(await getCorrections(page)).toEqual([]);
});
