import { Text } from 'react-native';
import { Styles } from '@/ui/components/DateButton.styles';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronDown } from '@/ui/icons/IconsIndex';
import { useTheme } from '@/ui/theme/useTheme';

interface DateButtonProps {
  /** As it is shown. */
  date: string;
  onDatePress?: () => void;
}

/** Shows the chosen date and opens the choice of another. */
export function DateButton({ date, onDatePress }: DateButtonProps) {
  const { theme } = useTheme();
  const styles = new Styles(theme).get();
  return (
    <Touchable style={styles.container} onPress={onDatePress}>
      <Text style={styles.date}>{date}</Text>
      <ChevronDown width={17} height={17} color={styles.date.color} />
    </Touchable>
  );
}
