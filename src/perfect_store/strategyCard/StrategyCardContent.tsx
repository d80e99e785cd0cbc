import { useTranslation } from 'react-i18next';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';
import { Styles } from '@/perfect_store/strategyCard/StrategyCard.styles';
import { StrategyCardBonus } from '@/perfect_store/strategyCard/StrategyCardBonus';
import { StrategyCardScore } from '@/perfect_store/strategyCard/StrategyCardScore';
import { StrategyCardTitle } from '@/perfect_store/strategyCard/StrategyCardTitle';
import { VGap } from '@/ui/components/VGap';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategyCardContentProps {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  strategy: StrategyListItem;
}

export function StrategyCardContent({ testID, style, strategy }: StrategyCardContentProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { title, bonus, score, period, consolidationEnabled, employeeName } = strategy;
  const type = consolidationEnabled
    ? Resources.CONSOLIDATED_STRATEGY_LABEL
    : Resources.DAILY_STRATEGY_LABEL;

  return (
    <View testID={testID} style={[styles.content, style]}>
      <StrategyCardTitle title={title} hasBonus={bonus} />
      <StrategyCardScore score={score} />
      <Text numberOfLines={1} style={styles.period}>{`${period} | ${t(type)}`}</Text>
      <Text numberOfLines={1} style={styles.employee}>
        {employeeName}
      </Text>
      {bonus ? <StrategyCardBonus score={score} /> : <VGap medium />}
    </View>
  );
}
