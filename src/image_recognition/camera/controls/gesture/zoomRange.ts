import type { CameraDevice } from '@/platform/camera/CameraSource';

type ZoomRange = Pick<CameraDevice, 'minZoom' | 'neutralZoom' | 'maxZoom'>;

const UNKNOWN_RANGE: ZoomRange = { minZoom: 0, neutralZoom: 0, maxZoom: 16 };

export const getZoomRange = (device: ZoomRange | undefined): ZoomRange => device ?? UNKNOWN_RANGE;

/** The zoom after a pinch, which never shows more than the wide lens does. */
export function getPinchedZoom(startZoom: number, scale: number, range: ZoomRange): number {
  'worklet';
  const lowest = Math.max(range.neutralZoom, range.minZoom);
  return Math.min(Math.max(startZoom * scale, lowest), range.maxZoom);
}

/** The zoom at which a lens shows its whole picture. */
export const getLensZoom = (zoomFactor: number, range: ZoomRange): number =>
  zoomFactor < 1 ? Math.max(0, range.minZoom) : getPinchedZoom(range.neutralZoom, 1, range);
