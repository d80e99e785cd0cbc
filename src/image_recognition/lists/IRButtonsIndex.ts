export { DangerButton } from '@/image_recognition/components/buttons/DangerButton';
export { DangerOutlineButton } from '@/image_recognition/components/buttons/DangerOutlineButton';
export { PrimaryButton } from '@/image_recognition/components/buttons/PrimaryButton';
export { SecondaryButton } from '@/image_recognition/components/buttons/SecondaryButton';
