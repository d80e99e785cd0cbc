/** The camera's measures and rules, by their public names. */
export { getLensType } from '@/image_recognition/camera/capture/cameraLabels';
export { getWindowDimensions } from '@/image_recognition/camera/controls/getWindowDimensions';
export * from '@/image_recognition/camera/device/cameraConstants';
export {
  hasUltraWideCamera,
  isMultiWideDevice,
} from '@/image_recognition/camera/device/cameraDevices';
export * from '@/image_recognition/camera/device/cameraModeTexts';
export * from '@/image_recognition/camera/device/orientationRules';
export * from '@/image_recognition/camera/device/photoResolution';
