import type { CameraDevice } from '@/platform/CameraSource';

/**
 * How much larger than the page's camera gives it the picture is drawn. An ultra-wide lens has all of
 * it and a wide one its middle, so that a change of lens can be seen.
 */
export function getMagnification(device: CameraDevice, zoom = device.neutralZoom): number {
  const { physicalDevices, minZoom, neutralZoom, maxZoom } = device;
  const inRange = Math.min(Math.max(zoom, minZoom), maxZoom);
  const isUltraWide = physicalDevices.join() === 'ultra-wide-angle-camera';
  return (inRange / neutralZoom) * (isUltraWide ? 1 : 2);
}
