import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View, type LayoutChangeEvent } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { Resources } from '@/i18n/Resources';
import type { HintDto } from '@/perfect_store/api/records/ScoreListDto';
import { styles } from '@/perfect_store/hints/hints.styles';
import { StrategyHintDirectionButton } from '@/perfect_store/hints/StrategyHintDirectionButton';
import { StrategyHintFeedback } from '@/perfect_store/hints/StrategyHintFeedback';
import { trackHint } from '@/perfect_store/hints/trackHint';
import { useHintAnswer } from '@/perfect_store/hints/useHintAnswer';
import { PageIndicators } from '@/ui/components/PageIndicators';
import { Touchable } from '@/ui/components/Touchable';
import { Close, Sparkles } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { showTipRatingToast } from '@/ui/toasts/toasts';

interface StrategyHintContentProps {
  hints: HintDto[];
  isOpen: boolean;
  onClosePress: () => void;
  /** Receives the height that the open banner needs. */
  onGetHeight: (height: number) => void;
}

const fade = { entering: FadeIn.duration(150), exiting: FadeOut.duration(150) };

/** One hint at a time, with the question whether it helped; all hints share one answer. */
export function StrategyHintContent({
  hints,
  isOpen,
  onClosePress,
  onGetHeight,
}: StrategyHintContentProps) {
  const { t } = useTranslation();
  const [position, setPosition] = useState(0);
  const { isTipHelpful, send } = useHintAnswer();
  const hint = hints.at(position);

  const step = (distance: -1 | 1) => {
    const next = (position + distance + hints.length) % hints.length;
    setPosition(next);
    trackHint('CHANGE_HINT', hints[next], { direction: distance < 0 ? 'previous' : 'next' });
  };

  const answer = (isHelpful: boolean) => {
    if (!hint) return;
    if (isTipHelpful === undefined) showTipRatingToast();
    trackHint('SEND_HINT_FEEDBACK', hint, { helpful: String(isHelpful) });
    send({ hintId: hint.id, isHelpful });
  };

  const reportHeight = ({ nativeEvent }: LayoutChangeEvent) =>
    onGetHeight(nativeEvent.layout.height + Spacing.LARGE);

  return (
    <View style={styles.columns} aria-hidden={!isOpen}>
      <View style={styles.side}>
        <View style={styles.corner}>
          <Sparkles width={20} height={35} color={Color.GREEN_800} style={styles.sparkles} />
        </View>
        <Animated.View {...fade}>
          {isOpen && (
            <StrategyHintDirectionButton
              testID="hint-direction-left"
              direction="left"
              onPress={() => step(-1)}
            />
          )}
        </Animated.View>
      </View>

      <View style={styles.middle} onLayout={reportHeight}>
        <Text key={position} style={styles.text}>
          {hint?.recommendation}
        </Text>
        <Animated.View layout={LinearTransition.duration(200)} style={styles.below}>
          <PageIndicators
            numPages={hints.length}
            currentPage={position}
            currentIndicatorColor={Color.GREEN_800}
            indicatorColor="#2A7E561A"
          />
          <StrategyHintFeedback
            isTipHelpful={isTipHelpful}
            onPressYes={() => answer(true)}
            onPressNo={() => answer(false)}
          />
        </Animated.View>
      </View>

      <View style={styles.side}>
        <Animated.View {...fade} style={styles.corner}>
          {isOpen && (
            <Touchable
              testID="close-hint-button"
              accessibilityRole="button"
              accessibilityLabel={t(Resources.CANCEL)}
              hitSlop={Spacing.MEDIUM}
              style={styles.corner}
              onPress={onClosePress}
            >
              <Close width={20} height={20} color={Color.GREEN_800} />
            </Touchable>
          )}
        </Animated.View>
        <Animated.View {...fade}>
          {isOpen && (
            <StrategyHintDirectionButton
              testID="hint-direction-right"
              direction="right"
              onPress={() => step(1)}
            />
          )}
        </Animated.View>
      </View>
    </View>
  );
}
