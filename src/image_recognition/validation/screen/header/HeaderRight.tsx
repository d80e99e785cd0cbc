import { FaqIconHeader } from '@/image_recognition/components/FaqIconHeader';
import { getHeaderRightStyle } from '@/image_recognition/components/getHeaderRightStyle';
import { PhotoValidationScreenTestIds } from '@/image_recognition/components/testIds';
import { shouldSkipHomeScreen } from '@/image_recognition/state/signals/resultSignals';
import { RefreshButton } from '@/image_recognition/validation/screen/header/RefreshButton';
import { useSignal } from '@/services/useSignal';
import { Row } from '@/ui/components/Row';
import { Spacing } from '@/ui/theme/Spacing';

export function HeaderRight() {
  // Without a home screen, the frequent questions are opened from here.
  const isFaqNeeded = useSignal(shouldSkipHomeScreen);
  return (
    <Row align="center" style={[{ gap: Spacing.MEDIUM }, getHeaderRightStyle()]}>
      {isFaqNeeded && <FaqIconHeader testID={PhotoValidationScreenTestIds.faqButton} />}
      <RefreshButton />
    </Row>
  );
}
