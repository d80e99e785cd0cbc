import { useNavigation } from '@react-navigation/native';
import { removeCurrentPhoto } from '@/image_recognition/camera/confirm/removeCurrentPhoto';

/** Back to the camera without the photo. */
export function useRedoPhoto() {
  const navigation = useNavigation();
  return (): void => {
    removeCurrentPhoto();
    navigation.goBack();
  };
}
