import { View } from 'react-native';
import { useQorla } from '@/perfect_store/state/useQorla';
import { Styles } from '@/point_of_sale/storeHub/states/states.styles';
import { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';
import { useDisplayEvent } from '@/point_of_sale/storeHub/useDisplayEvent';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { useStyles } from '@/ui/theme/useStyles';

export function ErrorStateInfo() {
  const styles = useStyles(Styles);
  useDisplayEvent(StoreHubAnalyticsEvent.DISPLAYED_LOAD_FAILED_VIEW, useQorla());
  return (
    <View testID="error-state-info" style={[styles.column, styles.short]}>
      <ErrorState />
    </View>
  );
}
