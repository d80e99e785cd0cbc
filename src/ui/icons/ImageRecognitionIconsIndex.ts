/** The icons of the image-recognition screens: all of the app's, and eight of their own. */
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
