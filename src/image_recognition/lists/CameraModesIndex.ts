/** The first-generation camera's screen for each capture protocol, by their public names. */
export { CameraModeWrapper } from '@/image_recognition/camera/v1/CameraModeWrapper';
export { CameraSufficientDistance } from '@/image_recognition/camera/v1/CameraSufficientDistance';
export { CameraInsufficientDistance } from '@/image_recognition/camera/v1/stitching/CameraInsufficientDistance';
