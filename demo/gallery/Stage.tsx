import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefaultButton } from '@/ui/components/buttons/ButtonsIndex';
import { Color } from '@/ui/theme/Color';

interface StageProps {
  isOpenAtFirst?: boolean;
  height?: number;
  children: (isOpen: boolean, setIsOpen: (isOpen: boolean) => void) => ReactNode;
}

/** A small screen on which an overlay is shown, with a button that opens the overlay again. */
export function Stage({ isOpenAtFirst = true, height = 300, children }: StageProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  return (
    <View style={[styles.stage, { height }]}>
      <DefaultButton onPress={() => setIsOpen(true)}>Open</DefaultButton>
      {children(isOpen, setIsOpen)}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: {
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Color.BLACK_75,
  },
});
