import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { PointLabels } from '@/perfect_store/pillarPerformance/criteria/PointLabels';
import type { GroupedAssortmentModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { ScoreChipLabel } from '@/perfect_store/scores/ScoreChipLabel';
import { AnimatedChevronIcon } from '@/ui/components/AnimatedChevronIcon';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import { OverlineText } from '@/ui/typography/TypographyIndex';

interface AssortmentGroupHeaderProps {
  assortment: GroupedAssortmentModel;
  isOpen: boolean;
}

export function AssortmentGroupHeader({ assortment, isOpen }: AssortmentGroupHeaderProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { color, label } = getResult(assortment);
  return (
    <View style={styles.groupHeader}>
      <View style={styles.groupText}>
        <OverlineText>{assortment.name}</OverlineText>
        <ScoreChipLabel color={color} value={t(label)} />
      </View>
      <PointLabels item={assortment} />
      <AnimatedChevronIcon isOpen={isOpen} color={Color.BLACK_600} />
    </View>
  );
}

function getResult({ reachedTarget, scored }: GroupedAssortmentModel) {
  if (reachedTarget) {
    return { color: 'success', label: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_SCORED } as const;
  }
  return scored
    ? ({
        color: 'warning',
        label: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_PARTIALLY_SCORED,
      } as const)
    : ({
        color: 'danger',
        label: Resources.PERFECT_STORE_PILLAR_PERFORMANCE_NOT_SCORED,
      } as const);
}
