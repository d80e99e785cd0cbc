/** The layouts of a module's photos, by their public names. */
export { Divisor } from '@/image_recognition/camera/photos/Divisor';
export { OnePhotoLayout } from '@/image_recognition/camera/photos/OnePhotoLayout';
export { PhotoNumberLabel } from '@/image_recognition/camera/photos/PhotoNumberLabel';
export { ThreePhotoLayout } from '@/image_recognition/camera/photos/ThreePhotoLayout';
export { TwoPhotoLayout } from '@/image_recognition/camera/photos/TwoPhotoLayout';
