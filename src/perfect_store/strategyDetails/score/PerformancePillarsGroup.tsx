import { Fragment } from 'react';
import { View } from 'react-native';
import type { StrategyPillar } from '@/perfect_store/strategyDetails/data/StrategyPillar';
import { PerformancePillar } from '@/perfect_store/strategyDetails/score/PerformancePillar';
import { Styles } from '@/perfect_store/strategyDetails/score/strategyScore.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface PerformancePillarsGroupProps {
  data: StrategyPillar[];
  onPillarPress?: (pillarId: number) => void;
}

export function PerformancePillarsGroup({ data, onPillarPress }: PerformancePillarsGroupProps) {
  const styles = useStyles(Styles);
  return (
    <View testID="performance-pillar-group">
      {data.map(({ id, ...pillar }, position) => (
        <Fragment key={id}>
          {position > 0 && (
            <View
              testID="consolidated-strategy-wrapper"
              style={[styles.divider, styles.pillarDivider]}
            />
          )}
          <PerformancePillar {...pillar} onPress={onPillarPress && (() => onPillarPress(id))} />
        </Fragment>
      ))}
    </View>
  );
}
