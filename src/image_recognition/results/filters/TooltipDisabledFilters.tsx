import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { useTooltipDisabledFilters } from '@/image_recognition/results/filters/useTooltipDisabledFilters';
import { Tooltip } from '@/ui/components/Tooltip';
import { Spacing } from '@/ui/theme/Spacing';

interface TooltipDisabledFiltersProps {
  disabled: boolean;
  children: ReactNode;
}

/** Explains at a touch why these controls are disabled while several products are selected. */
export function TooltipDisabledFilters({ disabled, children }: TooltipDisabledFiltersProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { isTooltipVisible, changeVisibility } = useTooltipDisabledFilters(disabled);
  return (
    <Tooltip
      isVisible={isTooltipVisible}
      content={t(Resources.RI_RESULT_SCREEN_MASS_EDIT_TOOLTIP_DISABLED)}
      onClose={changeVisibility}
      bubbleStyle={{ maxWidth: width - 2 * Spacing.MEDIUM }}
    >
      {children}
      {disabled && (
        <Pressable
          testID="disabled-filters-cover"
          accessible={false}
          style={StyleSheet.absoluteFill}
          onPress={changeVisibility}
        />
      )}
    </Tooltip>
  );
}
