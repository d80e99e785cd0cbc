import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAccordionHeight } from '@/ui/components/cards/useAccordionHeight';

interface CollapsableContainerProps {
  expanded: boolean;
  children?: ReactNode;
}

/** Grows to the height of its children when it opens. While it is closed, they aren't drawn. */
export function CollapsableContainer({ expanded, children }: CollapsableContainerProps) {
  const { frameStyle, measureContent } = useAccordionHeight({
    isOpen: expanded,
    instantAnimation: false,
  });
  return (
    <Animated.View style={[styles.frame, frameStyle]}>
      <View style={styles.content} onLayout={measureContent}>
        {expanded && children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // With an absolute position, the content keeps its full height while the frame is smaller.
  content: { position: 'absolute', width: '100%' },
});
