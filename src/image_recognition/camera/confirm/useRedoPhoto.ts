import { useNavigation } from '@react-navigation/native';
import { removeCurrentPhoto } from '@/image_recognition/camera/confirm/removeCurrentPhoto';

/** Discards the photo and returns to the camera. */
export function useRedoPhoto() {
  const navigation = useNavigation();
  return (): void => {
    removeCurrentPhoto();
    navigation.goBack();
  };
}
