import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { ResultScreenTestIds } from '@/image_recognition/components/testIds';
import { Touchable } from '@/ui/components/Touchable';
import { VGap } from '@/ui/components/VGap';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { OverlineText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface StickyHeaderProps {
  resultName: string;
  resultEan: string;
  onCancel: () => void;
}

/** The product's name and EAN, which stay visible while the form scrolls. */
export function StickyHeader({ resultName, resultEan, onCancel }: StickyHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <View style={styles.product}>
        <SubtitleSmallText color={Color.BLACK_800}>{resultName}</SubtitleSmallText>
        <VGap xsmall />
        <OverlineText color={Color.BLACK_500}>{resultEan}</OverlineText>
      </View>
      <Touchable
        testID={ResultScreenTestIds.stickyHeaderCloseButton}
        accessibilityRole="button"
        aria-label={t(Resources.BACK)}
        hitSlop={10}
        style={styles.close}
        onPress={onCancel}
      >
        <Close width={Spacing.LARGE} height={Spacing.LARGE} color={Color.BLACK_600} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    zIndex: 999,
    paddingTop: Spacing.MEDIUM,
    paddingHorizontal: Spacing.MEDIUM,
    paddingBottom: Spacing.SMALL,
    backgroundColor: Color.BACKGROUND,
  },
  // Keeps the corner free for the close button.
  product: { marginRight: 2 * Spacing.MEDIUM },
  close: { position: 'absolute', top: Spacing.MEDIUM, right: Spacing.MEDIUM },
});
