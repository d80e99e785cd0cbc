import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { isIOS } from '@/platform/os';
import { SelloutLogEvents } from '@/point_of_sale/home/analytics/SelloutLogEvents';
import { useTriggerAnalytics } from '@/point_of_sale/selloutWidget/useTriggerAnalytics';
import { AlertItem } from '@/sellout/alerts/AlertItem';
import { pickOnePerCategory } from '@/sellout/alerts/pickOnePerCategory';
import { useContextProductAlert } from '@/sellout/alerts/useContextProductAlert';
import { LeaveAlertSheet } from '@/sellout/alerts/useLeaveAlertSheet';
import { sheetBackdrop } from '@/sellout/sheetBackdrop';
import { useOpenProductDetail } from '@/sellout/useOpenProductDetail';
import { Divider } from '@/ui/components/Divider';
import { SlideUpModal } from '@/ui/components/SlideUpModal';
import { Touchable } from '@/ui/components/Touchable';
import { CubeIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyInvertText, OverlineText } from '@/ui/typography/TypographyIndex';

const NONE: ReadonlySet<string> = new Set();

/** The alerts of one product, each leading to its survey in the host. */
export function AlertBottomSheet({ showDetails = true }: { showDetails?: boolean }) {
  const { t } = useTranslation();
  const { trackEvent } = useTriggerAnalytics();
  const openProductDetail = useOpenProductDetail();
  const {
    isAlertBottomSheetVisible,
    setAlertBottomSheetIsVisible,
    tags,
    productId,
    lastExtractionTime,
    posId,
  } = useContextProductAlert();

  // On an iPhone, the closing sheet would take along what the host opens above it. So the chosen
  // action waits until the sheet is closed.
  const chosen = useRef<() => void>(undefined);
  const close = () => setAlertBottomSheetIsVisible(false);
  const leave = (act: () => void) => {
    // Ignores a second tap while the sheet closes.
    if (!isAlertBottomSheetVisible) return;
    if (isIOS()) chosen.current = act;
    else act();
    close();
  };
  const actAfterClosing = () => {
    chosen.current?.();
    chosen.current = undefined;
  };

  const openDetails = () => {
    if (productId === null) return;
    trackEvent(SelloutLogEvents.PRODUCT_MODAL_DETAILS, { id: productId });
    leave(() => openProductDetail({ mixId: productId, lastExtractionTime, posId }));
  };

  return (
    <SlideUpModal
      autoHeight
      isVisible={isAlertBottomSheetVisible}
      overlayStyle={sheetBackdrop}
      onClose={close}
      onDismiss={actAfterClosing}
    >
      <ScrollView
        testID="alert-bottom-sheet"
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        style={styles.asHighAsContent}
        contentContainerStyle={styles.content}
      >
        <OverlineText testID="pending-tasks" color={Color.BLACK_700}>
          {t(Resources.SMART_TASKS_BOTTOM_SHEET_ALERT_RESPONSE)}
        </OverlineText>
        <LeaveAlertSheet value={leave}>
          {pickOnePerCategory(tags, NONE).map((alert) => (
            <View key={alert.mirvoId}>
              <AlertItem alert={alert} />
              <Divider style={{ line: styles.line }} />
            </View>
          ))}
        </LeaveAlertSheet>
        {showDetails && (
          <Touchable testID="details-press" style={styles.details} onPress={openDetails}>
            <CubeIcon width={16} height={16} color={Color.WHITE} />
            <BodyInvertText color={Color.WHITE}>
              {t(Resources.SMART_TASKS_BOTTOM_SHEET_ALERT_DETAILS)}
            </BodyInvertText>
          </Touchable>
        )}
      </ScrollView>
    </SlideUpModal>
  );
}

const styles = StyleSheet.create({
  asHighAsContent: { flexGrow: 0 },
  content: { paddingHorizontal: Spacing.MEDIUM, paddingBottom: Spacing.LARGE },
  line: { backgroundColor: Color.BLACK_100 },
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SMALL,
    marginTop: Spacing.LARGE,
    padding: Spacing.REGULAR,
    borderRadius: 4,
    backgroundColor: Color.BLUE_500,
  },
});
