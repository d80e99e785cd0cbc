import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { useCameraPreviewParams } from '@/image_recognition/camera/confirm/useCameraPreviewParams';
import { useRedoPhoto } from '@/image_recognition/camera/confirm/useRedoPhoto';
import { CameraPreviewScreenTestIds } from '@/image_recognition/components/testIds';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { RI_ORIENTATION_LABEL } from '@/image_recognition/state/analytics/RI_ORIENTATION_LABEL';
import { useIRAnalytics } from '@/image_recognition/state/analytics/useIRAnalytics';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { Gap } from '@/ui/components/Gap';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface FooterProps {
  /** Answers false when the photo couldn't be saved. */
  onPressConfirm: () => Promise<boolean>;
  isHidden?: boolean;
}

/**
 * The buttons that keep or discard the photo. After a press both are disabled, until saving has
 * failed.
 */
export function Footer({ onPressConfirm, isHidden = false }: FooterProps) {
  const { t } = useTranslation();
  const { mode } = useCameraPreviewParams();
  const { trackEvent } = useIRAnalytics();
  const redo = useRedoPhoto();
  const [isPressed, setIsPressed] = useState(false);

  useEffect(() => {
    // The analytics count a preview as an opening of the camera.
    trackEvent(MixPanelEvents.OPEN_CAMERA, { RI_Orientation: RI_ORIENTATION_LABEL[mode] });
  }, [mode, trackEvent]);

  const decide = (approval: 'Confirmado' | 'Rejeitado') => {
    setIsPressed(true);
    trackEvent(MixPanelEvents.CAMERA_PREVIEW_CLICK, { RI_PhotoApproval: approval });
  };
  return (
    <Row align="center" justify="center" style={[styles.footer, isHidden && styles.hidden]}>
      <Touchable
        testID={CameraPreviewScreenTestIds.footerRedoButton}
        accessibilityRole="button"
        accessibilityState={{ disabled: isPressed }}
        disabled={isPressed}
        hitSlop={Spacing.MEDIUM}
        onPress={() => {
          decide('Rejeitado');
          redo();
        }}
      >
        <SubtitleSmallText color={Color.WHITE}>{t(Resources.REDO)}</SubtitleSmallText>
      </Touchable>
      <Gap huge />
      <PrimaryButton
        size="large"
        testID={CameraPreviewScreenTestIds.footerConfirmButton}
        disabled={isPressed}
        debounceMs={0}
        onPress={async () => {
          decide('Confirmado');
          if (!(await onPressConfirm())) setIsPressed(false);
        }}
      >
        {t(Resources.CONFIRM)}
      </PrimaryButton>
    </Row>
  );
}

const styles = StyleSheet.create({
  footer: { padding: Spacing.MEDIUM, backgroundColor: Color.BLACK },
  hidden: { display: 'none' },
});
