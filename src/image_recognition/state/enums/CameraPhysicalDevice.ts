/** The lens of the back camera. */
export const CameraPhysicalDevice = {
  ULTRA_WIDE: 'ultra-wide-angle-camera',
  WIDE: 'wide-angle-camera',
} as const;

export type CameraPhysicalDevice = (typeof CameraPhysicalDevice)[keyof typeof CameraPhysicalDevice];
