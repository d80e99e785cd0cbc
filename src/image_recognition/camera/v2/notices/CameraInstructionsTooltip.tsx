import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getTurnStyle } from '@/image_recognition/camera/controls/getTurnStyle';
import { useCameraInstructionsTooltip } from '@/image_recognition/camera/v2/notices/useCameraInstructionsTooltip';
import { PhotoGuide } from '@/image_recognition/components/PhotoGuide';
import { CameraScreenV2TestIds } from '@/image_recognition/components/testIds';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { Touchable } from '@/ui/components/Touchable';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

/** How to take the protocol's photos, over the live camera. */
export function CameraInstructionsTooltip() {
  const { t } = useTranslation();
  const { isVisible, orientation, protocol, message, hideTooltip } = useCameraInstructionsTooltip();
  if (!isVisible) return null;
  return (
    <View pointerEvents="box-none" style={[styles.layer, getPlace(orientation)]}>
      <Touchable
        testID={CameraScreenV2TestIds.instructionsTooltipClose}
        accessibilityRole="button"
        style={[styles.tooltip, getTurnStyle(orientation)]}
        onPress={hideTooltip}
      >
        <PhotoGuide photoMode={protocol} width={85} height={140} />
        <View style={styles.bubble}>
          <BodyInvertText align="center" color={Color.WHITE}>
            {t(message)}
          </BodyInvertText>
          <View style={styles.badge}>
            <Close width={14} height={14} color={Color.BLACK} />
          </View>
        </View>
      </Touchable>
    </View>
  );
}

function getPlace(orientation: ScreenOrientation) {
  if (orientation === ScreenOrientation.LANDSCAPE_LEFT) return styles.start;
  if (orientation === ScreenOrientation.LANDSCAPE_RIGHT) return styles.end;
  return styles.bottom;
}

const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  start: { alignItems: 'flex-start', justifyContent: 'center' },
  end: { alignItems: 'flex-end', justifyContent: 'center' },
  bottom: { alignItems: 'center', justifyContent: 'flex-end' },
  tooltip: { width: '100%', alignItems: 'center', paddingBottom: Spacing.MEDIUM },
  bubble: {
    width: '60%',
    marginTop: Spacing.SMALL,
    padding: Spacing.SMALL,
    borderRadius: 4,
    backgroundColor: Color.BLACK_SEMI_TRANSPARENT,
  },
  badge: {
    ...ellipse(20),
    position: 'absolute',
    top: -Spacing.SMALL,
    right: -Spacing.SMALL,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE,
    opacity: 0.9,
  },
});
