import { memo, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PhotoValidationScreenTestIds } from '@/image_recognition/components/testIds';
import { useLayoutStyles } from '@/image_recognition/validation/layout/useLayoutStyles';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { CameraButtonOutlineIcon } from '@/ui/icons/IconsIndex';
import { Spacing } from '@/ui/theme/Spacing';

interface FooterProps {
  onOpenCamera: () => void;
  onSendSurveyPhotos: () => void;
}

const CAMERA_START_MS = 1000;

/** The buttons to take more photos and to send them. */
export const Footer = memo(function Footer({ onOpenCamera, onSendSurveyPhotos }: FooterProps) {
  const { t } = useTranslation();
  const { height } = useLayoutStyles().footerStyles;
  const buttonHeight = (height - Spacing.LARGE) / 2;
  const [isCameraOpening, setIsCameraOpening] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const openCamera = () => {
    clearTimeout(timer.current);
    setIsCameraOpening(true);
    onOpenCamera();
    timer.current = setTimeout(() => setIsCameraOpening(false), CAMERA_START_MS);
  };

  return (
    <View style={[styles.footer, { height }]}>
      <PrimaryButton
        testID={PhotoValidationScreenTestIds.takeMorePhotosButton}
        fill="outline"
        size={buttonHeight}
        style={styles.button}
        debounceMs={300}
        loading={isCameraOpening}
        loadingIconPosition="left"
        loadingIconSize={17}
        Icon={<CameraButtonOutlineIcon width={17} height={15} />}
        onPress={openCamera}
      >
        {t(Resources.RI_TAKE_MORE_PHOTOS)}
      </PrimaryButton>
      <PrimaryButton
        testID={PhotoValidationScreenTestIds.sendSurveyButton}
        size={buttonHeight}
        style={styles.button}
        onPress={onSendSurveyPhotos}
      >
        {t(Resources.RI_SEND_SURVEY_PHOTOS)}
      </PrimaryButton>
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { justifyContent: 'space-evenly', paddingHorizontal: Spacing.MEDIUM },
  button: { alignSelf: 'stretch' },
});
