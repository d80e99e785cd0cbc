import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Styles } from '@/perfect_store/strategyList/strategyList.styles';
import { useStyles } from '@/ui/theme/useStyles';

type DrawPage = (slideToOther: () => void) => ReactNode;

interface SlidingPagesProps {
  /** Draws the page that shows at first; both pages are as high as this one. */
  drawFirst: DrawPage;
  drawSecond: DrawPage;
}

const timing = { duration: 280 };

/** Two pages side by side, of which one is seen. */
export function SlidingPages({ drawFirst, drawSecond }: SlidingPagesProps) {
  const styles = useStyles(Styles);
  const [width, setWidth] = useState(0);
  const [isSecondShown, setIsSecondShown] = useState(false);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(isSecondShown ? -width : 0, timing) }],
  }));

  return (
    <View style={styles.clip} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={[styles.pages, slide]}>
        <View style={[styles.page, { width: width || '100%' }]} aria-hidden={isSecondShown}>
          {drawFirst(() => setIsSecondShown(true))}
        </View>
        <View
          style={[styles.secondPage, { left: width, width }]}
          aria-hidden={!isSecondShown}
          // The hidden page must not take presses.
          pointerEvents={isSecondShown ? 'auto' : 'none'}
        >
          {drawSecond(() => setIsSecondShown(false))}
        </View>
      </Animated.View>
    </View>
  );
}
