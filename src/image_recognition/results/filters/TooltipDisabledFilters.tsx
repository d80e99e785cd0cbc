import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { useTooltipDisabledFilters } from '@/image_recognition/results/filters/useTooltipDisabledFilters';
import { Tooltip } from '@/ui/components/Tooltip';

interface TooltipDisabledFiltersProps {
  disabled: boolean;
  children: ReactNode;
}

/** A strip of controls that says why it doesn't react during mass selection. */
export function TooltipDisabledFilters({ disabled, children }: TooltipDisabledFiltersProps) {
  const { t } = useTranslation();
  const { isTooltipVisible, changeVisibility } = useTooltipDisabledFilters(disabled);
  return (
    <Tooltip
      isVisible={isTooltipVisible}
      content={t(Resources.RI_RESULT_SCREEN_MASS_EDIT_TOOLTIP_DISABLED)}
      onClose={changeVisibility}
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
