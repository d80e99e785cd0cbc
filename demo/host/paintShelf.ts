import { drawShelf } from '../data/drawShelf';

interface ShelfPainting {
  view: number;
  width: number;
  height: number;
  scale?: number;
}

export async function paintShelf(painting: ShelfPainting): Promise<HTMLCanvasElement> {
  const { view, width, height, scale = 1 } = painting;
  const drawing = new Image();
  drawing.src = `data:image/svg+xml,${encodeURIComponent(drawShelf(view, width, height))}`;
  await drawing.decode();
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: width * scale, height: height * scale });
  canvas.getContext('2d')!.drawImage(drawing, 0, 0, canvas.width, canvas.height);
  return canvas;
}
