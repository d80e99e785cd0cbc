import type { Page } from 'playwright-core';
import type { mirvoPhone as MirvoPhone } from '@demo/host/mirvoPhone';
import { surveyItem } from '@demo/data/surveyItem';

declare const mirvoPhone: typeof MirvoPhone;

/** Photos by module: how many each has. */
export async function placePhotos(page: Page, modules: number[]): Promise<void> {
  // Where former versions of the app left them; this one moves them over.
  const folder = `/documents/survey_photos/${surveyItem.surveyId}--${surveyItem.id_field}`;
  const names = modules.flatMap((photos, index) => {
    const mode = photos > 1 ? 'STITCH' : 'STANDARD';
    return Array.from(
      { length: photos },
      (_, photo) => `V2-${index + 1}-${index + 1}-${photo + 1}-${mode}-1040-20240305140709`,
    );
  });
  await page.evaluate(takePhotos, { folder, names });
}

/** Draws a shelf for each name and stores it with its thumbnail, as the camera does. */
async function takePhotos({ folder, names }: { folder: string; names: string[] }): Promise<void> {
  localStorage.setItem('default/imagerecognition.onboarding.seen.key', 'true');
  const { files } = mirvoPhone;
  await files.createFolder(folder);
  for (const [index, name] of names.entries()) {
    const canvas = Object.assign(document.createElement('canvas'), { width: 300, height: 400 });
    const context = canvas.getContext('2d')!;
    context.fillStyle = '#443C63';
    context.fillRect(0, 0, 300, 400);
    for (let product = 0; product < 24; product++) {
      context.fillStyle = `hsl(${index * 70 + (product % 6) * 25} 80% 60%)`;
      context.fillRect(12 + (product % 6) * 47, 20 + Math.floor(product / 6) * 95, 38, 75);
    }
    const picture = await fetch(canvas.toDataURL('image/jpeg')).then((made) => made.arrayBuffer());
    await files.write(`${folder}/${name}.jpg`, new Uint8Array(picture));
    await files.write(`${folder}/${name}_thumb.jpg`, new Uint8Array(picture));
  }
}
