import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { BottomSheetHeader } from '@/image_recognition/results/sheets/BottomSheetHeader';
import { useBackToClose } from '@/ui/hooks/useBackToClose';

interface SheetLayoutProps {
  title: string;
  onClose: () => void;
  children: ReactNode;
  footer: ReactNode;
}

/** Keeps the title and the buttons visible while long content scrolls between them. */
export function SheetLayout({ title, onClose, children, footer }: SheetLayoutProps) {
  const { height } = useWindowDimensions();
  // Always true, because a closed sheet doesn't draw this layout.
  useBackToClose(true, onClose);
  return (
    <View style={{ maxHeight: 0.9 * height }}>
      <BottomSheetHeader title={title} onClose={onClose} />
      <ScrollView bounces={false} style={styles.content}>
        {children}
      </ScrollView>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 0, flexShrink: 1 },
});
