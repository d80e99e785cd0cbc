import type { CameraDevice } from '@/platform/camera/CameraSource';

/**
 * How much the picture of the browser's camera is enlarged. An ultra-wide lens shows all of
 * the picture and a wide one its middle, so that a change of lens can be seen.
 */
export function getMagnification(device: CameraDevice, zoom = device.neutralZoom): number {
  const { physicalDevices, minZoom, neutralZoom, maxZoom } = device;
  const inRange = Math.min(Math.max(zoom, minZoom), maxZoom);
  const isUltraWide = physicalDevices.join() === 'ultra-wide-angle-camera';
  return (inRange / neutralZoom) * (isUltraWide ? 1 : 2);
}
