import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { SheetModal } from '@/perfect_store/components/SheetModal';
import { SheetCloseButton } from '@/ui/components/SheetCloseButton';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

interface TitledModalProps {
  title: string;
  isVisible: boolean;
  onClose: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export function TitledModal({
  title,
  isVisible,
  onClose,
  children,
  style,
  headerStyle,
  titleStyle,
}: TitledModalProps) {
  return (
    <SheetModal isVisible={isVisible} onClose={onClose}>
      <View style={[styles.content, style]}>
        <View style={[styles.header, headerStyle]}>
          <Text style={[styles.title, titleStyle]}>{title}</Text>
          <SheetCloseButton onPress={onClose} />
        </View>
        {children}
      </View>
    </SheetModal>
  );
}

const styles = StyleSheet.create({
  // A long list inside scrolls instead of growing out of the sheet.
  content: { flexShrink: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.SMALL,
    padding: Spacing.MEDIUM,
  },
  title: {
    flexShrink: 1,
    fontSize: 18,
    lineHeight: 22,
    fontFamily: ThemeFonts.OPEN_SANS_BOLD,
    color: Color.BLACK_900,
  },
});
