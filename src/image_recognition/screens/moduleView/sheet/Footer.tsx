import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { DangerOutlineButton } from '@/image_recognition/components/buttons/DangerOutlineButton';
import { PrimaryButton } from '@/image_recognition/components/buttons/PrimaryButton';
import { ModuleBottomSheetFooterTestIds } from '@/image_recognition/components/testIds';
import { VGap } from '@/ui/components/VGap';
import { Spacing } from '@/ui/theme/Spacing';

interface FooterProps {
  onDelete: () => void;
  onRecapture: () => void;
}

export function Footer({ onDelete, onRecapture }: FooterProps) {
  const { t } = useTranslation();
  return (
    <View testID={ModuleBottomSheetFooterTestIds.container} style={styles.footer}>
      <DangerOutlineButton testID={ModuleBottomSheetFooterTestIds.deleteButton} onPress={onDelete}>
        {t(Resources.RI_MODULE_VIEW_DELETE)}
      </DangerOutlineButton>
      <VGap small />
      <PrimaryButton testID={ModuleBottomSheetFooterTestIds.recaptureButton} onPress={onRecapture}>
        {t(Resources.RI_MODULE_VIEW_RECAPTURE)}
      </PrimaryButton>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: Spacing.MEDIUM, paddingBottom: Spacing.MEDIUM },
});
