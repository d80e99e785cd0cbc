import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import { GroupByOption } from '@/sellout/groupBy/GroupByOption';
import { GroupBy } from '@/sellout/groupBy/groupProducts';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyInvertText, BodyLargeInvertText } from '@/ui/typography/TypographyIndex';

export type ViewMode = 'CARD' | 'TABLE';

interface GroupBySelectorProps {
  selectedFilter?: GroupBy;
  setSelectedFilter: (groupBy?: GroupBy) => void;
  viewMode: ViewMode;
  setViewMode: (viewMode: ViewMode) => void;
  onClose: () => void;
}

const groupings = [
  { filterType: GroupBy.CATEGORY, label: Resources.SELLOUT_GROUP_BY_CATEGORY },
  { filterType: GroupBy.SUPER_CATEGORY, label: Resources.SELLOUT_GROUP_BY_SUPERCATEGORY },
  { filterType: GroupBy.BRAND, label: Resources.SELLOUT_GROUP_BY_BRAND },
];
const viewModes = [
  { filterType: 'CARD', label: Resources.SMART_TASKS_PRODUCTS_VIEW_MODE_CARD },
  { filterType: 'TABLE', label: Resources.SMART_TASKS_PRODUCTS_VIEW_MODE_TABLE },
] as const;

/** How products are grouped and shown; the screen changes only when the user confirms. */
export function GroupBySelector({
  selectedFilter,
  setSelectedFilter,
  viewMode,
  setViewMode,
  onClose,
}: GroupBySelectorProps) {
  const { t } = useTranslation();
  const { trackEvent } = useTriggerAnalytics();
  const [chosenFilter, chooseFilter] = useState(selectedFilter);
  const [chosenMode, chooseMode] = useState(viewMode);
  const grouping = { selectedFilter: chosenFilter, setSelectedFilter: chooseFilter };

  const cancel = () => {
    trackEvent(SelloutLogEvents.MODAL_CANCEL, {});
    onClose();
  };
  const confirm = () => {
    trackEvent(SelloutLogEvents.MODAL_CONFIRM, { filter: chosenFilter });
    trackEvent(
      chosenMode === 'CARD'
        ? SelloutLogEvents.CLICK_PRODUCTS_VIEW_CARD
        : SelloutLogEvents.CLICK_PRODUCTS_VIEW_TABLE,
      {},
    );
    setSelectedFilter(chosenFilter);
    setViewMode(chosenMode);
    onClose();
  };

  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      style={styles.asHighAsContent}
      contentContainerStyle={styles.content}
    >
      <BodyLargeInvertText>{withColon(t(Resources.SELLOUT_GROUP_BY))}</BodyLargeInvertText>
      <View style={styles.chips}>
        {groupings.map(({ filterType, label }) => (
          <GroupByOption<GroupBy | undefined>
            key={filterType}
            {...grouping}
            filterType={filterType}
            description={t(label)}
          />
        ))}
      </View>
      <View style={styles.row}>
        <GroupByOption
          {...grouping}
          filterType={undefined}
          description={t(Resources.SELLOUT_GROUP_BY_NONE)}
        />
      </View>
      <View style={styles.viewMode}>
        <BodyLargeInvertText>
          {withColon(t(Resources.SMART_TASKS_PRODUCTS_VIEW_MODE))}
        </BodyLargeInvertText>
      </View>
      <View style={styles.row}>
        {viewModes.map(({ filterType, label }) => (
          <GroupByOption<ViewMode>
            key={filterType}
            selectedFilter={chosenMode}
            setSelectedFilter={chooseMode}
            filterType={filterType}
            description={t(label)}
          />
        ))}
      </View>
      <View style={styles.buttons}>
        <Touchable testID="group-by-cancel-button" style={styles.button} onPress={cancel}>
          <BodyInvertText color={Color.BLUE_500}>
            {t(Resources.SELLOUT_GROUP_BY_CANCEL)}
          </BodyInvertText>
        </Touchable>
        <Touchable
          testID="group-by-confirm-button"
          style={[styles.button, styles.confirm]}
          onPress={confirm}
        >
          <BodyInvertText color={Color.WHITE}>
            {t(Resources.SELLOUT_GROUP_BY_CONFIRM)}
          </BodyInvertText>
        </Touchable>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  asHighAsContent: { flexGrow: 0 },
  content: {
    paddingTop: Spacing.MEDIUM,
    paddingHorizontal: Spacing.MEDIUM,
    paddingBottom: Spacing.LARGE,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginTop: Spacing.SMALL },
  row: { flexDirection: 'row' },
  viewMode: { marginTop: Spacing.MEDIUM, marginBottom: Spacing.SMALL },
  buttons: { flexDirection: 'row', marginTop: Spacing.MEDIUM },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Color.BLUE_500,
  },
  confirm: { marginLeft: Spacing.SMALL, backgroundColor: Color.BLUE_500 },
});
