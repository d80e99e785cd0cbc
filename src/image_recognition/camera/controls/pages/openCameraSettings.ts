import { camera } from '@/platform/camera/camera';

/** The system's page on which the app's permission is given. */
export const openCameraSettings = (): void => void camera.openSettings();
