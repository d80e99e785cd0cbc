import { StyleSheet, View } from 'react-native';
import { Row } from '@/ui/components/Row';
import { SheetCloseButton } from '@/ui/components/SheetCloseButton';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { SubtitleText } from '@/ui/typography/TypographyIndex';

interface BottomSheetHeaderProps {
  title: string;
  onClose: () => void;
}

export function BottomSheetHeader({ title, onClose }: BottomSheetHeaderProps) {
  return (
    <Row align="center" justify="space-between" style={styles.header}>
      <View style={styles.title}>
        <SubtitleText color={Color.BLACK_900}>{title}</SubtitleText>
      </View>
      <SheetCloseButton testID="bottom-sheet-close-button" onPress={onClose} />
    </Row>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: Spacing.MEDIUM, paddingBottom: Spacing.MEDIUM, gap: Spacing.MEDIUM },
  title: { flexShrink: 1 },
});
