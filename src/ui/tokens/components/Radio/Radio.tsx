import { View } from 'react-native';
import { Choice, type ChoiceProps } from '@/ui/tokens/components/choices/Choice';
import { createStyles } from '@/ui/tokens/components/Radio/Radio.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

export function Radio(choice: ChoiceProps) {
  const styles = createStyles(useTheme());
  return (
    <Choice
      {...choice}
      role="radio"
      ownName="Radio"
      mark={choice.checked && <View style={[styles.dot, choice.disabled && styles.disabledDot]} />}
      styles={styles}
    />
  );
}
