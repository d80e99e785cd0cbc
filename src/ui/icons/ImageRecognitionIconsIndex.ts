/** The icons of the image-recognition screens: all of the app's, and eight of their own. */
export * from '@/ui/icons/IconsIndex';
export {
  ChestFreezerPhotoIcon,
  ExclamationCircleFillIcon,
  EyeIcon,
  MoveIcon,
  NoMediaIcon,
  SinglePhotoIcon,
  StarsIcon,
  StitchPhotoIcon,
} from '@/ui/icons/recognition/recognitionIcons';
