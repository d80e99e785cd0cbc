import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { styles } from '@/perfect_store/hints/hints.styles';
import { DefaultButton } from '@/ui/components/buttons/ButtonVariants';

interface StrategyHintButtonProps {
  label: string;
  selected?: boolean;
  onPress?: () => void;
  Icon?: ComponentProps<typeof DefaultButton>['Icon'];
}

export function StrategyHintButton({ label, selected, onPress, Icon }: StrategyHintButtonProps) {
  return (
    <DefaultButton
      size="small"
      textAlign="center"
      debounceMs={0}
      Icon={Icon}
      isSelected={selected}
      style={[styles.button, selected && styles.selectedButton]}
      onPress={onPress}
    >
      <Text style={[styles.text, selected && styles.selectedText]}>{label}</Text>
    </DefaultButton>
  );
}
