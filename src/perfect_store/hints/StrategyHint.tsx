import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Resources } from '@/i18n/Resources';
import type { HintDto } from '@/perfect_store/api/records/ScoreListDto';
import { styles } from '@/perfect_store/hints/hints.styles';
import { StrategyHintButton } from '@/perfect_store/hints/StrategyHintButton';
import { StrategyHintContent } from '@/perfect_store/hints/StrategyHintContent';
import { trackHint } from '@/perfect_store/hints/trackHint';
import type { IconProps } from '@/ui/icons/IconProps';
import { Sparkles } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

const FOLDED_HEIGHT = 113;
const timing = { duration: 150, easing: Easing.linear };

/** A banner of hints on how to raise the score. Folded, it shows how the first hint begins. */
export function StrategyHint({ hints }: { hints: HintDto[] }) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [openHeight, setOpenHeight] = useState(0);
  const animatedHeight = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? openHeight : FOLDED_HEIGHT, timing),
  }));

  const toggle = () => {
    trackHint(isOpen ? 'CLOSE_HINT' : 'OPEN_HINT', hints[0]);
    setIsOpen(!isOpen);
  };

  return (
    <View>
      <Animated.View style={[styles.content, animatedHeight]}>
        <StrategyHintContent
          hints={hints}
          isOpen={isOpen}
          onClosePress={toggle}
          onGetHeight={setOpenHeight}
        />
      </Animated.View>
      {!isOpen && (
        <View style={styles.veil}>
          <LinearGradient
            colors={[`${Color.GREEN_50}00`, Color.GREEN_50]}
            style={styles.gradient}
          />
          <View style={styles.strip}>
            <StrategyHintButton
              label={t(Resources.POS_DETAILS_SEE_HINTS)}
              Icon={<GreenSparkles />}
              onPress={toggle}
            />
          </View>
        </View>
      )}
    </View>
  );
}

/** An icon that stays green: a button gives its icon the colour of its text. */
const GreenSparkles = (props: IconProps) => <Sparkles {...props} color={Color.GREEN_800} />;
