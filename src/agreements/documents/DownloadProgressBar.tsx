import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Color } from '@/ui/theme/Color';

const HEIGHT = 9;

/** A bar whose fill glides to each new `progress`, given in percent. */
export function DownloadProgressBar({ progress }: { progress: number }) {
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(progress, { duration: 500 }));
  }, [progress, shown]);
  const filled = useAnimatedStyle(() => ({ width: `${shown.get()}%` }));

  return (
    <View
      testID="download-progress-bar-wrapper"
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: progress }}
      style={styles.wrapper}
    >
      <View testID="background" style={styles.background}>
        <Animated.View testID="foreground" style={[styles.foreground, filled]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { width: '100%', height: HEIGHT },
  background: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: Color.BLACK_200,
  },
  foreground: { height: HEIGHT, borderRadius: HEIGHT / 2, backgroundColor: Color.BLUE_500 },
});
