import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { getCaptionBottom } from '@/image_recognition/camera/confirm/getCaptionBottom';
import { PhotoCaption } from '@/image_recognition/camera/confirm/PhotoCaption';
import type { Size } from '@/platform/pictures/ImageTransform';

interface ConfirmPhotoDialogProps {
  fullscreen: boolean;
  /** Whether saving the photo has failed. */
  hasFailed?: boolean;
}

const NO_SIZE: Size = { width: 0, height: 0 };
const getSize = ({ nativeEvent }: LayoutChangeEvent): Size => nativeEvent.layout;

export function ConfirmPhotoDialog({ fullscreen, hasFailed = false }: ConfirmPhotoDialogProps) {
  const { t } = useTranslation();
  const [area, setArea] = useState(NO_SIZE);
  const [caption, setCaption] = useState(NO_SIZE);
  if (fullscreen) return null;
  return (
    <View
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
      onLayout={(event) => setArea(getSize(event))}
    >
      <PhotoCaption
        bottom={getCaptionBottom(area, caption.height)}
        onLayout={(event) => setCaption(getSize(event))}
      >
        {t(hasFailed ? Resources.RI_CAMERA_ERROR : Resources.RI_IS_FINAL_PHOTO_YOU_WANT_TO_UPLOAD)}
      </PhotoCaption>
    </View>
  );
}
