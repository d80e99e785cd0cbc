import { useEffect, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ChartModeItem } from '@/sellout/detail/ChartModeItem';
import { Color } from '@/ui/theme/Color';
import { useLatest } from '@/ui/hooks/useLatest';

interface ChartModeSelectorProps {
  items: string[];
  /** Called with the first choice, too, before any press. */
  onChange: (choice: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedItemStyle?: StyleProp<ViewStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
}

/** Lets the user choose all figures or a single one; a second press on that one shows all again. */
export function ChartModeSelector({
  items,
  onChange,
  containerStyle,
  contentContainerStyle,
  ...itemStyles
}: ChartModeSelectorProps) {
  const { t } = useTranslation();
  const showAll = t(Resources.SELLOUT_SHOW_ALL);
  const options = [...new Set([showAll, ...items.filter((item) => item.trim())])];
  const [chosen, choose] = useState(showAll);

  const latestOnChange = useLatest(onChange);
  useEffect(() => latestOnChange.current(chosen), [chosen, latestOnChange]);

  return (
    <View style={[styles.box, containerStyle]}>
      <ScrollView
        testID="SelectorChartMode"
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={contentContainerStyle}
      >
        {options.map((option, position) => (
          <ChartModeItem
            key={option}
            {...itemStyles}
            option={option}
            isSelected={option === chosen}
            isFirst={position === 0}
            isLast={position === options.length - 1}
            onPress={() => choose(option === chosen ? showAll : option)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    marginBottom: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Color.BLACK_100,
    backgroundColor: Color.WHITE,
  },
});
