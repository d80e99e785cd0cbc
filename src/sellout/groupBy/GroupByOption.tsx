import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/components/Touchable';
import { Check } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { CustomText } from '@/ui/typography/TypographyIndex';

interface GroupByOptionProps<Choice> {
  description: string;
  /** The choice that this chip stands for. */
  filterType: Choice;
  selectedFilter: Choice;
  setSelectedFilter: (choice: Choice) => void;
}

/** One of several chips, of which the user chooses one. */
export function GroupByOption<Choice extends string | undefined>({
  description,
  filterType,
  selectedFilter,
  setSelectedFilter,
}: GroupByOptionProps<Choice>) {
  const isSelected = selectedFilter === filterType;
  return (
    <Touchable
      testID={`group-item-${filterType}`}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      style={[styles.chip, isSelected && styles.selectedChip]}
      onPress={() => setSelectedFilter(filterType)}
    >
      {isSelected && <Check width={16} height={16} color={Color.BLUE_700} />}
      <CustomText style={[styles.text, isSelected && styles.selectedText]}>
        {description}
      </CustomText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EXTRA_SMALL,
    height: 36,
    marginRight: Spacing.SMALL,
    marginBottom: Spacing.SMALL,
    paddingHorizontal: Spacing.MEDIUM,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Color.BLUE_500,
    backgroundColor: Color.WHITE,
  },
  selectedChip: { backgroundColor: Color.BLUE_100 },
  text: { fontSize: 14, lineHeight: 20, color: Color.BLUE_500 },
  selectedText: { fontWeight: 'bold' },
});
