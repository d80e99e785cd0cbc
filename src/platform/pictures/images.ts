import { createUuid } from '@/platform/createUuid';
import { files } from '@/platform/files/files';
import { isIOS } from '@/platform/os';
import { copyMetadata, removeOrientation } from '@/platform/pictures/exif';
import { fitToBox } from '@/platform/pictures/fitToBox';
import type { ImageTransform, TransformImage } from '@/platform/pictures/ImageTransform';

export const transformImage: TransformImage = async (transform) => {
  const { uri, format, keepMeta, outputPath } = transform;
  const source = await files.read(uri);
  // Android turns the stored pixels: without the tag, the browser doesn't turn them first.
  const shown = isIOS() ? source : removeOrientation(source);
  const picture = await createImageBitmap(new Blob([shown]));
  const canvas = draw(picture, transform);
  picture.close();

  const encoded = await encode(canvas, transform);
  const content = keepMeta && format === 'JPEG' ? copyMetadata(source, encoded) : encoded;
  const path = outputPath ?? `${files.cacheFolder}/${createUuid()}.${format.toLowerCase()}`;
  await files.write(path, content);
  const { width, height } = canvas;
  return { uri: `file://${path}`, size: content.length, width, height };
};

function draw(picture: ImageBitmap, { rotate, box, fit }: ImageTransform): HTMLCanvasElement {
  const isOnItsSide = rotate % 180 !== 0;
  const turned = isOnItsSide ? { width: picture.height, height: picture.width } : picture;
  const canvas = Object.assign(document.createElement('canvas'), fitToBox(turned, box, fit));

  const { width, height } = canvas;
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.translate(width / 2, height / 2);
  context.rotate((rotate * Math.PI) / 180);
  const [across, down] = isOnItsSide ? [height, width] : [width, height];
  context.drawImage(picture, -across / 2, -down / 2, across, down);
  return canvas;
}

async function encode(
  canvas: HTMLCanvasElement,
  { format, quality }: ImageTransform,
): Promise<Uint8Array> {
  const blob = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, `image/${format.toLowerCase()}`, quality / 100),
  );
  if (!blob) throw new Error('The browser could not encode the picture');
  return new Uint8Array(await blob.arrayBuffer());
}
