import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import {
  ActiveFilter,
  getFilteredActiveBadges,
  type FilterBadge,
} from '@/image_recognition/results/filters/activeFilters';
import { ActiveFilterChip } from '@/image_recognition/results/filters/ActiveFilterChip';
import { TooltipDisabledFilters } from '@/image_recognition/results/filters/TooltipDisabledFilters';
import type { PresetOption } from '@/image_recognition/results/sheets/presets/PresetOption';
import { PRESET_OPTIONS } from '@/image_recognition/results/sheets/presets/presetOptions';
import { resultScreenFilters } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';
import { Row } from '@/ui/components/Row';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface ActiveFiltersProps {
  onRemoveFilter: (badge: FilterBadge) => void;
  disabled?: boolean;
}

export function ActiveFilters({ onRemoveFilter, disabled = false }: ActiveFiltersProps) {
  const { t } = useTranslation();
  const { presetFilter, categoryFilter } = useSignal(resultScreenFilters);
  const badges = useMemo(
    () => getFilteredActiveBadges(presetFilter, categoryFilter),
    [presetFilter, categoryFilter],
  );
  if (badges.length === 0) return null;

  return (
    <View testID="active-filters" style={styles.strip}>
      <TooltipDisabledFilters disabled={disabled}>
        <Row align="center" style={styles.row}>
          <BodyText color={Color.BLACK_500}>
            {withColon(t(Resources.RI_ACTIVE_FILTER_LIST_LABEL))}
          </BodyText>
          <ScrollView
            horizontal
            bounces={false}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.chips}
          >
            {badges.map((badge) => (
              <ActiveFilterChip
                key={`${badge.kind}-${badge.id}`}
                text={
                  badge.kind === ActiveFilter.PRESET
                    ? t(PRESET_OPTIONS[badge.value as PresetOption])
                    : badge.value
                }
                disabled={disabled}
                onRemove={() => onRemoveFilter(badge)}
              />
            ))}
          </ScrollView>
        </Row>
      </TooltipDisabledFilters>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { marginBottom: Spacing.SMALL },
  row: { gap: Spacing.SMALL },
  chips: { gap: Spacing.EXTRA_SMALL },
});
