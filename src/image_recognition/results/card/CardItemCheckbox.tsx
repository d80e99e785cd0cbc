import { View } from 'react-native';
import { Checkbox } from '@/ui/components/Checkbox';
import { Spacing } from '@/ui/theme/Spacing';

interface CardItemCheckboxProps {
  isVisible: boolean;
  isSelected: boolean;
  onChange: () => void;
}

export function CardItemCheckbox({ isVisible, isSelected, onChange }: CardItemCheckboxProps) {
  if (!isVisible) return null;
  return (
    <View style={{ marginRight: Spacing.SMALL }}>
      <Checkbox checked={isSelected} onChange={onChange} />
    </View>
  );
}
