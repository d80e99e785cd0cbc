import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StrategyHint } from '@/perfect_store/hints/StrategyHint';
import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';
import { Styles } from '@/perfect_store/strategyCard/StrategyCard.styles';
import { StrategyCardContent } from '@/perfect_store/strategyCard/StrategyCardContent';
import { StrategyCardFooter } from '@/perfect_store/strategyCard/StrategyCardFooter';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategyCardProps {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  strategy: StrategyListItem;
  /** The card is drawn in a screen of the host, where it shows no hints. */
  isInsideNativeScreen?: boolean;
  onPress: () => void;
}

/** One score of a strategy, with hints on how to improve it. */
export function StrategyCard({
  testID = 'strategy-card',
  style,
  strategy,
  isInsideNativeScreen = false,
  onPress,
}: StrategyCardProps) {
  const styles = useStyles(Styles);
  const { hints = [], status } = strategy.score;
  return (
    <View testID={testID} style={[styles.card, style]}>
      <View style={styles.clip}>
        {!isInsideNativeScreen && hints.length > 0 && <StrategyHint hints={hints} />}
        <Touchable
          testID="strategy-card-touchable-area"
          accessibilityRole="button"
          style={styles.touchable}
          onPress={onPress}
        >
          <View
            testID="strategy-card-status-border"
            style={[styles.statusBorder, { backgroundColor: status.color || undefined }]}
          />
          <View style={styles.column}>
            <StrategyCardContent strategy={strategy} />
            <StrategyCardFooter />
          </View>
        </Touchable>
      </View>
    </View>
  );
}
