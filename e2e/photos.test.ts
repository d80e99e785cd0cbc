import type { Page } from 'playwright-core';
import { surveyItem } from '@demo/data/surveyItem';
import type { mirvoPhone as MirvoPhone } from '@demo/host/mirvoPhone';
import type { StandInHost } from '@demo/host/standInHost';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { waitForThumbnail } from './cameraVisit';
import { getCalls, openHost, waitForView } from './openModule';

declare const mirvoPhone: typeof MirvoPhone;
declare const mirvoHost: StandInHost & { open(name: string, props: string): void };

const SHUTTER = '[data-testid=camera-screen-v2-capture-photo-button]';
const CONFIRM = '[data-testid=camera-preview-footer-confirm-button]';
const REDO = '[data-testid=camera-preview-footer-redo-button]';
/** The turn and tilt with which the phone is held for each protocol. */
const HOLDS: [PhotoMode, ...[number, number][]][] = [
  ['HORIZONTAL', [90, 80], [90, 20]],
  ['SUFFICIENT', [0, 0], [90, 0], [-90, 0], [180, 0]],
];

/** Shows the camera a picture that is red and lime at the top, blue and white at the bottom. */
function showColours(): void {
  const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 300 });
  const context = canvas.getContext('2d')!;
  const draw = () =>
    ['red', 'lime', 'blue', 'white'].forEach((colour, index) => {
      context.fillStyle = colour;
      context.fillRect((index % 2) * 200, index < 2 ? 0 : 150, 200, 150);
    });
  navigator.mediaDevices.getUserMedia = async () => {
    const stream = canvas.captureStream();
    // The stream sends a frame only when the canvas changes.
    setInterval(draw, 100);
    return stream;
  };
  localStorage.setItem('default/imagerecognition.onboarding.seen.key', 'true');
  const tutorial = 'mobile.rn.ri.tutorial.ir.camera.enabled';
  mirvoHost.set('FeatureToggle', 'getValue', 'false', tutorial);
}

async function openCamera(page: Page, mode: PhotoMode): Promise<void> {
  const configs = JSON.stringify({ ...JSON.parse(surveyItem.configs), isFreezer: true });
  await page.evaluate(
    (props) => mirvoHost.open('ImageRecognitionHomeScreen', props),
    JSON.stringify({ ...surveyItem, configs }),
  );
  await page.click(`[data-testid=home-screen-${mode.toLowerCase()}-mode-card]`);
}

/** Takes a photo with the phone held at this turn and tilt, and returns the photo's path. */
async function takePhoto(page: Page, turn: number, tilt: number): Promise<string> {
  await page.evaluate((held) => mirvoPhone.hold(held), { turn, tilt });
  await page.click(`${SHUTTER}:not([aria-disabled=true])`);
  await page.waitForSelector(REDO);
  const lines = (await getCalls(page)).map(({ args }) => String(args[0]));
  const line = lines.findLast((each) => each.includes('Photo taken: '))!;
  return /"path": "([^"]+)"/.exec(line)![1];
}

/** Reads a photo's size, the colours of its four corners and its EXIF orientation. */
async function look(path: string) {
  const image = new Image();
  image.src = await mirvoPhone.files.getUri(path);
  await image.decode();
  const { width, height } = image;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d')!;
  context.drawImage(image, 0, 0);
  const corners = [0, 1, 2, 3].map((corner) => {
    const x = corner % 2 ? width - 3 : 2;
    const y = corner < 2 ? 2 : height - 3;
    const [red, green, blue] = context.getImageData(x, y, 1, 1).data;
    return [red, green, blue].map((part) => (part > 127 ? 1 : 0)).join('');
  });
  const tag = mirvoPhone.readOrientation(await mirvoPhone.files.read(path));
  return { width, height, corners, tag };
}

test.each(['android', 'ios'] as const)(
  'on %s photos are upright however the phone is held, and survive a reload',
  async (os) => {
    const page = await openHost({ os });
    await page.evaluate(showColours);
    const corners = ['100', '010', '001', '111'];
    const wide = { width: 2592, height: 1944, corners, tag: undefined };
    const high = { width: 1944, height: 2592, corners, tag: undefined };

    const found = [];
    for (const [mode, ...holds] of HOLDS) {
      await openCamera(page, mode);
      for (const [turn, tilt] of holds) {
        if (await page.isVisible(REDO)) await page.click(REDO);
        found.push(await page.evaluate(look, await takePhoto(page, turn, tilt)));
      }
    }
    expect(found).toEqual([wide, wide, high, wide, wide, high]);

    await page.click(CONFIRM);
    await waitForView(page, 'ImageRecognitionPhotoValidationScreen');
    const kept = await page.evaluate(() => mirvoPhone.getModules()[0].photos[0].uri);
    await waitForThumbnail(page, kept);
    await page.reload();
    expect(await page.evaluate(look, kept)).toEqual(high);
    const thumbnail = kept.replace('.jpg', '_thumb.jpg');
    expect(await page.evaluate(look, thumbnail)).toEqual({ ...high, width: 365, height: 486 });
  },
  120_000,
);
