import { isIOS } from '@/platform/os';
import type { SharePicture } from '@/platform/pictures/PictureSharing';

/** Opens the picture in a window of its own, because a browser has no share sheet. */
export const sharePicture: SharePicture = async (view) => {
  const picture = await draw(view as unknown as HTMLElement);
  if (!window.open(URL.createObjectURL(picture))) throw new Error('The browser opened no window');
  return isIOS();
};

/**
 * Draws an element as an SVG picture that contains it with its styles; its fonts are missing there.
 */
async function draw(element: HTMLElement): Promise<Blob> {
  const { offsetWidth: width, offsetHeight: height } = element;
  const style = document.createElement('style');
  style.textContent = Array.from(document.styleSheets)
    .flatMap(({ cssRules }) => Array.from(cssRules, ({ cssText }) => cssText))
    .join('\n');
  const page = document.createElement('div');
  page.append(style, element.cloneNode(true));
  const markup = new XMLSerializer().serializeToString(page);

  const image = new Image(width, height);
  image.src = `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">` +
      `<foreignObject width="100%" height="100%">${markup}</foreignObject></svg>`,
  )}`;
  await image.decode();
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')!.drawImage(image, 0, 0);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
}
