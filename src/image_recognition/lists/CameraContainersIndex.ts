/** The frames of the camera's screens, by their public names. */
export { CameraScreenContainer } from '@/image_recognition/camera/v1/CameraScreenContainer';
export { ZoomableViewContainer } from '@/image_recognition/camera/photos/ZoomableViewContainer';
