import { paintShelf } from './paintShelf';

const FRAME_MS = 100;

/** Replaces the camera's picture by the drawn shelf, so that no camera or permission is needed. */
export function pointCameraAtShelf(): void {
  const getUserMedia = async () => {
    const shelf = await paintShelf({ view: 0, width: 2400, height: 1800, scale: 2 / 3 });
    const context = shelf.getContext('2d')!;
    const stream = shelf.captureStream();
    // The stream sends a frame only when the canvas changes.
    const timer = setInterval(() => {
      if (stream.active) context.fillRect(0, 0, 1, 1);
      else clearInterval(timer);
    }, FRAME_MS);
    return stream;
  };
  Object.assign(navigator.mediaDevices, { getUserMedia });
}
