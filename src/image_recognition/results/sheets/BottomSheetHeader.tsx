import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Row } from '@/ui/components/Row';
import { Touchable } from '@/ui/components/Touchable';
import { Close } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { SubtitleText } from '@/ui/typography/TypographyIndex';

interface BottomSheetHeaderProps {
  title: string;
  onClose: () => void;
}

export function BottomSheetHeader({ title, onClose }: BottomSheetHeaderProps) {
  const { t } = useTranslation();
  return (
    <Row align="center" justify="space-between" style={styles.header}>
      <View style={styles.title}>
        <SubtitleText color={Color.BLACK_900}>{title}</SubtitleText>
      </View>
      <Touchable
        testID="bottom-sheet-close-button"
        accessibilityRole="button"
        accessibilityLabel={t(Resources.CANCEL)}
        hitSlop={Spacing.REGULAR}
        onPress={onClose}
      >
        <Close width={24} height={24} color={Color.BLACK_600} />
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: Spacing.MEDIUM, paddingBottom: Spacing.MEDIUM, gap: Spacing.MEDIUM },
  title: { flexShrink: 1 },
});
