import { paintShelf } from './paintShelf';

/** A photo of the drawn shelf. Each `view` shows other products. */
export async function photographShelf(view: number, scale = 1): Promise<Blob> {
  const canvas = await paintShelf({ view, width: 1200, height: 1600, scale });
  return new Promise((resolve) => canvas.toBlob((photo) => resolve(photo!), 'image/jpeg'));
}
