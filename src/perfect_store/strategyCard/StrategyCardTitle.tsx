import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { BonusTag } from '@/perfect_store/scores/BonusTag';
import { Styles } from '@/perfect_store/strategyCard/StrategyCard.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategyCardTitleProps {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  title: string;
  hasBonus: boolean;
}

export function StrategyCardTitle({
  testID = 'strategy-title',
  style,
  title,
  hasBonus,
}: StrategyCardTitleProps) {
  const styles = useStyles(Styles);
  return (
    <View testID={testID} style={[styles.titleRow, style]}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {hasBonus && <BonusTag testID="strategy-card-bonus-tag" style={styles.bonusTag} />}
    </View>
  );
}
