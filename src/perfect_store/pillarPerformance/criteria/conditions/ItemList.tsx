import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ConditionListHeader } from '@/perfect_store/pillarPerformance/criteria/conditions/ConditionListHeader';
import { EmptyGroupConditionsText } from '@/perfect_store/pillarPerformance/criteria/conditions/EmptyGroupConditionsText';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { DividedView } from '@/ui/components/DividedView';
import { useStyles } from '@/ui/theme/useStyles';

export interface ItemListProps {
  isCompound?: boolean;
  showScoreType?: boolean;
  style?: StyleProp<ViewStyle>;
  onScoreInfoPress?: () => void;
}

/** The conditions, groups or days of a criterion, below a line on how they score. */
export function ItemList({
  isCompound = false,
  showScoreType = true,
  style,
  onScoreInfoPress,
  children,
}: ItemListProps & { children: ReactNode[] }) {
  const styles = useStyles(Styles);
  return (
    <View style={[styles.items, style]}>
      {showScoreType && (
        <ConditionListHeader isCompound={isCompound} onScoreInfoPress={onScoreInfoPress} />
      )}
      {children.length > 0 ? (
        <DividedView divider={<View style={styles.itemDivider} />}>{children}</DividedView>
      ) : (
        isCompound && <EmptyGroupConditionsText />
      )}
    </View>
  );
}
