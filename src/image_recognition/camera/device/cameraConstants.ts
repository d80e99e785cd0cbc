import type { Size } from '@/platform/pictures/ImageTransform';
import { Spacing } from '@/ui/theme/Spacing';

/** The qualities of JPEG files go from 0 to 100. */
export const defaultImageQuality = 85;
export const defaultThumbnailQuality = 70;

export const getValidImageQuality = (): number => defaultImageQuality;

export const cameraAspectRatio = 4 / 3;

/** About 5 megapixels: enough for image recognition, and quick to send. */
export const desiredCameraResolutionPixels: Size = { width: 2582, height: 1936 };

export const CAMERA_BUTTON_SIZE = 60;
export const DOUBLE_LARGE_SPACING = Spacing.LARGE * 2;
