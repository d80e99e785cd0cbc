import { useTranslation } from 'react-i18next';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { Touchable } from '@/ui/components/Touchable';
import { InfoCircle } from '@/ui/icons/IconsIndex';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

interface ConditionListHeaderProps {
  /** The points are given for the whole group. */
  isCompound?: boolean;
  hideDivider?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Opens the explanation of how the points are given. */
  onScoreInfoPress?: () => void;
}

export function ConditionListHeader({
  isCompound = false,
  hideDivider = false,
  style,
  onScoreInfoPress,
}: ConditionListHeaderProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const label = isCompound
    ? Resources.PERFECT_STORE_PILLAR_PERFORMANCE_GROUP_SCORE
    : Resources.PERFECT_STORE_PILLAR_PERFORMANCE_INDIVIDUAL_SCORE;
  return (
    <View style={style}>
      <Touchable
        accessibilityRole={onScoreInfoPress && 'button'}
        disabled={!onScoreInfoPress}
        hitSlop={Spacing.MEDIUM}
        style={styles.scoreType}
        onPress={onScoreInfoPress}
      >
        <InfoCircle width={12} height={12} color={styles.scoreTypeText.color} />
        <Text style={styles.scoreTypeText}>{t(label)}</Text>
      </Touchable>
      {!hideDivider && <View testID="condition-list-header-divider" style={styles.itemDivider} />}
    </View>
  );
}
