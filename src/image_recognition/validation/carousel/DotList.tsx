import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalize } from '@/image_recognition/components/screenScale';
import { useLayoutStyles } from '@/image_recognition/validation/layout/useLayoutStyles';
import { Dot } from '@/ui/components/Dot';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

const DOT_SIZE = normalize(7);

interface DotListProps {
  /** The number of cards. */
  count: number;
  activeIndex: number;
}

/** A dot for each card, in as many rows as they need. */
export const DotList = memo(function DotList({ count, activeIndex }: DotListProps) {
  const { height } = useLayoutStyles().carouselStyles.dotList;
  return (
    <View style={[styles.dots, { height }]}>
      {Array.from({ length: count }, (_, index) => (
        <Dot
          key={index}
          size={DOT_SIZE}
          color={index === activeIndex ? Color.BLACK_400 : Color.BLACK_100}
          style={styles.dot}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  dots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'center',
    rowGap: Spacing.EXTRA_SMALL,
  },
  dot: { marginHorizontal: Spacing.EXTRA_SMALL / 2 },
});
