import { View } from 'react-native';
import { ConditionListHeader } from '@/perfect_store/pillarPerformance/criteria/conditions/ConditionListHeader';
import { EmptyGroupConditionsText } from '@/perfect_store/pillarPerformance/criteria/conditions/EmptyGroupConditionsText';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { AssortmentGroupAccordion } from '@/perfect_store/pillarPerformance/criteria/groups/AssortmentGroupAccordion';
import type { GroupedAssortmentModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { trackEvent } from '@/services/trackEvent';
import { DividedView } from '@/ui/components/DividedView';
import { useStyles } from '@/ui/theme/useStyles';

interface AssortmentGroupListProps {
  assortments: GroupedAssortmentModel[];
  /** The indexes of the open groups; several can be open at once. */
  openedAssortments: number[];
  onAssortmentPress: (index: number) => void;
  /** Called each time a group has finished opening or closing, or was removed. */
  onAnimationEnd: () => void;
  onScoreInfoPress?: () => void;
}

export function AssortmentGroupList({
  assortments,
  openedAssortments,
  onAssortmentPress,
  onAnimationEnd,
  onScoreInfoPress,
}: AssortmentGroupListProps) {
  const styles = useStyles(Styles);

  const press = ({ index, name }: GroupedAssortmentModel) => {
    trackEvent(PerfectStoreMixPanelEvents.PRESS_PILLAR_ASSORTMENT, {
      action: 'Pressionou um agrupamento de sortimento em Performance de Pilares',
      assortmentName: name,
    });
    onAssortmentPress(index);
  };

  return (
    <View style={styles.groups}>
      <View style={styles.groupsHeader}>
        <ConditionListHeader isCompound hideDivider onScoreInfoPress={onScoreInfoPress} />
        {assortments.length === 0 && <EmptyGroupConditionsText />}
      </View>
      <DividedView divider={<View style={styles.groupDivider} />}>
        {assortments.map((assortment) => (
          <AssortmentGroupAccordion
            key={assortment.index}
            assortment={assortment}
            isOpen={openedAssortments.includes(assortment.index)}
            onPress={() => press(assortment)}
            onAnimationEnd={onAnimationEnd}
          />
        ))}
      </DividedView>
    </View>
  );
}
