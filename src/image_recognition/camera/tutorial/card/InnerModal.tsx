import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { widthPercentageToDP } from '@/image_recognition/components/screenScale';
import { Color } from '@/ui/theme/Color';

interface InnerModalProps {
  children: ReactNode;
  /** Stays visible, however long the rest of the card is. */
  footer?: ReactNode;
}

/** The tutorial's card over the dimmed screen. */
export function InnerModal({ children, footer }: InnerModalProps) {
  return (
    <View style={styles.card}>
      <ScrollView bounces={false} style={styles.content}>
        {children}
      </ScrollView>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: widthPercentageToDP('90%'),
    maxHeight: '90%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Color.WHITE,
  },
  content: { flexGrow: 0 },
});
