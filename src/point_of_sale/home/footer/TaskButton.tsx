import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { FittingText } from '@/platform/FittingText';
import { Styles } from '@/point_of_sale/home/footer/Footer.styles';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';

interface TaskButtonProps {
  total?: number | null;
  finished?: number | null;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function TaskButton({ total, finished, disabled, style, onPress }: TaskButtonProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <Touchable
      debounceMs={1000}
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.visitButton, styles.tasks, style]}
    >
      <FittingText style={styles.label}>{t(Resources.POS_DETAILS_BUTTON_TASKS)}</FittingText>
      {hasTaskData(finished, total) && (
        <Text style={styles.progress}>{`${finished}/${total}`}</Text>
      )}
    </Touchable>
  );
}

/** A visit without tasks has no progress to show. */
const hasTaskData = (finished?: number | null, total?: number | null): boolean =>
  finished != null && total != null && total > 0;
