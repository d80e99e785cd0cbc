import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding, StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get(isFocused = false, isDisabled = false) {
    const { border, background, text } = this.getColors(isFocused, isDisabled);
    return StyleSheet.create({
      chip: {
        maxWidth: '100%',
        borderWidth: 1,
        borderRadius: 50,
        marginRight: Spacing.SMALL,
        marginBottom: Spacing.SMALL,
        ...padding(Spacing.SMALL, 12),
        borderColor: border,
        backgroundColor: background,
      },
      // A long text breaks its line instead of running out of the chip.
      text: { flexShrink: 1, color: text },
    });
  }

  private getColors(isFocused: boolean, isDisabled: boolean) {
    const { colors } = this.theme;
    if (isDisabled) {
      return {
        border: isFocused ? colors.filterChipDisabledColor : colors.filterChipDisabledBackground,
        background: isFocused ? colors.filterChipDisabledBackground : colors.filterChipBackground,
        text: colors.filterChipDisabledColor,
      };
    }
    return {
      border: colors.filterChipColor,
      background: isFocused ? colors.filterChipFocusBackground : Color.TRANSPARENT,
      text: isFocused ? colors.filterChipFocusColor : colors.filterChipColor,
    };
  }
}
