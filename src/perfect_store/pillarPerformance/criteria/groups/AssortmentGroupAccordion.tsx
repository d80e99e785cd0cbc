import { useEffect } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { PillarConditionList } from '@/perfect_store/pillarPerformance/criteria/conditions/PillarConditionList';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { AssortmentGroupHeader } from '@/perfect_store/pillarPerformance/criteria/groups/AssortmentGroupHeader';
import type { GroupedAssortmentModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { useAccordionHeight } from '@/ui/components/cards/useAccordionHeight';
import { useLatest } from '@/ui/hooks/useLatest';
import { useStyles } from '@/ui/theme/useStyles';

interface AssortmentGroupAccordionProps {
  assortment: GroupedAssortmentModel;
  isOpen: boolean;
  onPress: () => void;
  onAnimationEnd: () => void;
}

const fading = { duration: 300 };

export function AssortmentGroupAccordion({
  assortment,
  isOpen,
  onPress,
  onAnimationEnd,
}: AssortmentGroupAccordionProps) {
  const styles = useStyles(Styles);
  const { frameStyle, measureContent } = useAccordionHeight({
    isOpen,
    instantAnimation: false,
    onAnimationChange: (isAnimating) => !isAnimating && onAnimationEnd(),
  });
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isOpen ? 1 : 0, fading) }));

  // The animation of a group that is removed halfway never reports its end.
  const latestOnAnimationEnd = useLatest(onAnimationEnd);
  useEffect(() => () => latestOnAnimationEnd.current(), [latestOnAnimationEnd]);

  return (
    <View testID="assortment-accordion">
      <Pressable accessibilityRole="button" aria-expanded={isOpen} onPress={onPress}>
        <AssortmentGroupHeader assortment={assortment} isOpen={isOpen} />
      </Pressable>
      <Animated.View
        testID="assortment-accordion-wrapper"
        aria-hidden={!isOpen}
        style={[styles.groupFrame, frameStyle]}
      >
        <Animated.View
          testID="assortment-accordion-content"
          style={[styles.groupContent, fade]}
          onLayout={measureContent}
        >
          <PillarConditionList
            conditions={assortment.conditions}
            isCompound
            showScoreType={false}
            style={styles.groupItems}
          />
        </Animated.View>
      </Animated.View>
    </View>
  );
}
