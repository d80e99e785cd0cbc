import { StyleSheet, Text } from 'react-native';
import { DefaultButton } from '@/ui/components/buttons/ButtonVariants';
import { Check } from '@/ui/icons/IconsIndex';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { useTheme } from '@/ui/theme/useTheme';

interface FilterOptionButtonProps {
  text: string;
  selected?: boolean;
  onPress?: () => void;
}

export function FilterOptionButton({ text, selected = false, onPress }: FilterOptionButtonProps) {
  const { theme } = useTheme();
  return (
    <DefaultButton
      size="small"
      shape="rounded"
      debounceMs={0}
      isSelected={selected}
      Icon={selected ? <Check width={14} height={11} /> : undefined}
      style={[styles.button, selected && { backgroundColor: theme.colors.carefulBlue100 }]}
      onPress={onPress}
    >
      <Text style={styles.text}>{text}</Text>
    </DefaultButton>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 12 },
  text: { fontFamily: ThemeFonts.OPEN_SANS_REGULAR },
});
