import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/platform/os';
import { DefaultButton } from '@/ui/components/buttons/ButtonVariants';
import { Gap } from '@/ui/components/Gap';
import { Row } from '@/ui/components/Row';
import { VGap } from '@/ui/components/VGap';
import type { IconProps } from '@/ui/icons/IconProps';
import { tintIcon } from '@/ui/icons/tintIcon';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyExtraSmallInvertText, BodyInvertText } from '@/ui/typography/TypographyIndex';

interface BannerButton {
  title: string;
  onPress: () => void;
}

interface ConnectionBannerProps {
  icon: ReactElement<IconProps>;
  message: string;
  /** The height of the buttons. */
  height?: number;
  buttons: [BannerButton, BannerButton];
}

/** A banner over the top of the screen. */
export function ConnectionBanner({ icon, message, height = 54, buttons }: ConnectionBannerProps) {
  return (
    <View style={styles.banner} accessibilityLiveRegion="polite">
      <Row align="flex-start">
        {tintIcon(icon, Color.YELLOW_900, Spacing.LARGE)}
        <Gap small />
        <BodyInvertText color={Color.YELLOW_900} style={styles.message}>
          {message}
        </BodyInvertText>
      </Row>
      <VGap medium />
      <Row style={styles.buttons}>
        {buttons.map(({ title, onPress }) => (
          <DefaultButton
            key={title}
            size={height}
            textAlign="center"
            style={styles.button}
            onPress={onPress}
          >
            <BodyExtraSmallInvertText color={Color.YELLOW_900} align="center">
              {title.toLocaleUpperCase()}
            </BodyExtraSmallInvertText>
          </DefaultButton>
        ))}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    padding: Spacing.MEDIUM,
    paddingTop: isIOS() ? Spacing.ULTRA : Spacing.LARGE,
    backgroundColor: Color.YELLOW_100,
  },
  message: { flexShrink: 1 },
  buttons: { gap: Spacing.MEDIUM },
  button: { flex: 1 },
});
