/** The components of image recognition, by their public names. */
export { DeletionConfirmationBottomSheet } from '@/image_recognition/components/dialogs/DeletionConfirmationBottomSheet';
export { DiscardChangesDialog } from '@/image_recognition/components/dialogs/DiscardChangesDialog';
export { DualActionError } from '@/image_recognition/components/DualActionError';
export { FaqIconHeader } from '@/image_recognition/components/FaqIconHeader';
export { Image } from '@/image_recognition/components/Image';
export { PhotoPreviewer } from '@/image_recognition/camera/photos/PhotoPreviewer';
export { ProductCardLabel } from '@/image_recognition/components/ProductCardLabel';
export { SafeCurrencyInput } from '@/image_recognition/components/inputs/SafeCurrencyInput';
export { SafeTextInput } from '@/image_recognition/components/inputs/SafeTextInput';
