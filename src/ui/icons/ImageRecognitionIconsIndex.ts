/** The icons of the image-recognition screens: all icons of the app, and eight more. */
export * from '@/ui/icons/IconsIndex';
export { MoveIcon } from '@/ui/icons/drawings/arrows';
export { ExclamationCircleFillIcon, StarsIcon } from '@/ui/icons/drawings/signs';
export {
  ChestFreezerPhotoIcon,
  EyeIcon,
  NoMediaIcon,
  SinglePhotoIcon,
  StitchPhotoIcon,
} from '@/ui/icons/drawings/camera';
