import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import Animated from 'react-native-reanimated';
import { Styles } from '@/perfect_store/pillarPerformance/pillarScore/PillarScoreCard.styles';
import { Stripe } from '@/ui/components/Stripe';
import { WorkspacePremium } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

interface ScoreCardTitleProps extends Pick<
  ComponentProps<typeof Animated.View>,
  'style' | 'onLayout'
> {
  title: string;
  disabled: boolean;
  hasBonus: boolean;
}

export function ScoreCardTitle({
  title,
  disabled,
  hasBonus,
  style,
  onLayout,
}: ScoreCardTitleProps) {
  const styles = useStyles(Styles);
  return (
    <Animated.View style={[styles.titleRow, style]} onLayout={onLayout}>
      <Stripe style={[styles.stripe, disabled && styles.disabledStripe]} />
      {hasBonus && (
        <WorkspacePremium
          testID="score-card-title-bonus-icon"
          width={24}
          height={24}
          color={disabled ? Color.BLACK_700 : Color.BLUE_600}
        />
      )}
      <Text numberOfLines={1} style={[styles.title, disabled && styles.disabledTitle]}>
        {title}
      </Text>
    </Animated.View>
  );
}
