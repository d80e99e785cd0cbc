import { Text } from 'react-native';
import { Styles } from '@/ui/components/DateButton.styles';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronDown } from '@/ui/icons/IconsIndex';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

interface DateButtonProps {
  /** The date as text, ready to show. */
  date: string;
  onDatePress?: () => void;
}

/** Shows the chosen date. A press lets the user choose another. */
export function DateButton({ date, onDatePress }: DateButtonProps) {
  const styles = useStyles(Styles);
  return (
    <Touchable
      accessibilityRole="button"
      hitSlop={Spacing.MEDIUM}
      style={styles.container}
      onPress={onDatePress}
    >
      <Text style={styles.date}>{date}</Text>
      <ChevronDown width={17} height={17} color={styles.date.color} />
    </Touchable>
  );
}
