import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { CameraPreviewScreenTestIds } from '@/image_recognition/components/testIds';
import { Touchable } from '@/ui/components/Touchable';
import { FullScreenExitIcon, FullScreenIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ZIndex } from '@/ui/theme/ZIndex';

interface FullScreenButtonProps {
  open: boolean;
  onPress: () => void;
}

export function FullScreenButton({ open, onPress }: FullScreenButtonProps) {
  const { t } = useTranslation();
  const Icon = open ? FullScreenExitIcon : FullScreenIcon;
  return (
    <Touchable
      testID={CameraPreviewScreenTestIds.fullscreenButton}
      accessibilityRole="switch"
      accessibilityLabel={t(Resources.RI_MODULES_SUMMARY_BAR_VIEW_PHOTO)}
      accessibilityState={{ checked: open }}
      hitSlop={Spacing.SMALL}
      style={styles.button}
      onPress={onPress}
    >
      <Icon width={24} height={24} color={Color.WHITE} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: Spacing.MEDIUM,
    right: Spacing.MEDIUM,
    zIndex: ZIndex.OVERLAY,
    padding: Spacing.EXTRA_SMALL,
    borderRadius: 4,
    backgroundColor: Color.BACKDROP_COLOR,
  },
});
