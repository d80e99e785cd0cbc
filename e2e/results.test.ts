import type { Page } from 'playwright-core';
import type { EditSurveyVariables } from '@/image_recognition/survey/graphql/documents/editSurveyDocument';
import { getCalls, openHost, openModule, waitForView } from './openModule';

const LIST = 'ImageRecognitionResultListScreen';

const press = (page: Page, id: string) => page.getByTestId(id).last().click();
const product = (ean: number) => `result-card-item-${ean}`;

/** The corrections of the survey that was open, as the service got them. */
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
  // Before its first picture the camera would photograph the dark.
  await page.waitForFunction(() => document.querySelector('video')?.videoWidth);
  await press(page, 'camera-screen-v2-capture-photo-button');
  await press(page, 'camera-preview-footer-confirm-button');
  await page.getByText('Ready to be sent to Image Recognition').waitFor();
  await press(page, 'photo-validation-send-survey');
  await press(page, 'bottom-sheet-confirm-send-button');
  await waitForView(page, LIST);

  await press(page, product(7891000100110));
  await page.getByTestId('result-form-facing').fill('7');
  await page.getByText('Save', { exact: true }).click();
  await waitForView(page, LIST);

  await press(page, 'mass-edit-select-button');
  await press(page, product(7891000100103));
  await press(page, product(7891000200117));
  await press(page, 'result-list-secondary-button');
  await press(page, 'result-list-presence-radio-button-outofstock');
  await press(page, 'bottom-sheet-submit-button');
  await page.getByText('The edit was saved successfully').waitFor();
  await page.getByText('Missing (5)').waitFor();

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
      ['7891000100103', ...leftTheShelf, ...leftThePallet],
      ['7891000200117', ...leftTheShelf],
    ],
  ]);
});

test('filters that leave nothing, the way back, and a result that is only looked at', async () => {
  const page = await openModule('Results', { os: 'ios', props: { resultLevel: 'VIEW' } });
  page.setDefaultTimeout(60_000);
  await waitForView(page, LIST);
  await press(page, 'result-filter-button');
  await press(page, 'preset-bottom-sheet-content-option-own');
  await press(page, 'preset-bottom-sheet-content-option-category');
  // At once, while the sheet that must come back is still closing.
  await page.getByText('Waters', { exact: true }).dispatchEvent('click');
  await press(page, 'bottom-sheet-submit-button');
  await page.getByText('Available (2)').waitFor();
  await page.getByTestId('active-filter-chip').last().click();
  await page.getByText('Available (4)').waitFor();

  await page.getByTestId('result-name-input').fill('no such product');
  await page.getByText('No results found').waitFor();
  await page.getByText('View all products').click();
  await page.getByText('Available (7)').waitFor();

  await page.getByText('Close result').click();
  await waitForHandover(page);
  expect(await getCorrections(page)).toEqual([]);
});
