import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { AnimatedIcon } from '@/image_recognition/camera/controls/notices/AnimatedIcon';
import { widthPercentageToDP } from '@/image_recognition/components/screenScale';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ZIndex } from '@/ui/theme/ZIndex';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

/** Asks to turn the phone into landscape. */
export function InsufficientDistanceDialogRotateDevice() {
  const { t } = useTranslation();
  return (
    <View testID="insufficient-distance-dialog-rotate-device" style={styles.layer}>
      <View style={styles.box}>
        <AnimatedIcon />
        <VGap medium />
        <BodyInvertText align="center" color={Color.WHITE} transform="uppercase">
          {t(Resources.RI_DIALOG_ROTATE_TO_CONTINUE)}
        </BodyInvertText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: ZIndex.OVERLAY,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK_SEMI_TRANSPARENT,
  },
  box: {
    width: widthPercentageToDP('50%'),
    alignItems: 'center',
    padding: Spacing.MEDIUM,
    borderRadius: 8,
    backgroundColor: Color.GRAY_900,
  },
});
