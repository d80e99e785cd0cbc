import { useTranslation } from 'react-i18next';
import { ActivityIndicator, RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { ConfirmationDialog } from '@/image_recognition/components/dialogs/ConfirmationDialog';
import { normalizeOptionalString } from '@/image_recognition/state/records/normalizeOptionalString';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';
import { PhotosCarousel } from '@/image_recognition/validation/carousel/PhotosCarousel';
import { Footer } from '@/image_recognition/validation/screen/Footer';
import { Header } from '@/image_recognition/validation/screen/Header';
import { usePhotoValidationHeader } from '@/image_recognition/validation/screen/header/usePhotoValidationHeader';
import { useExitDialog } from '@/image_recognition/validation/screen/state/useExitDialog';
import { usePhotoValidationScreen } from '@/image_recognition/validation/screen/state/usePhotoValidationScreen';
import { useSubmissionSheet } from '@/image_recognition/validation/screen/state/useSubmissionSheet';
import { useFocusMarks } from '@/image_recognition/validation/screen/useFocusMarks';
import { useToastReconnection } from '@/image_recognition/validation/screen/useToastReconnection';
import { BottomSheetModalView } from '@/image_recognition/validation/sheet/BottomSheetModalView';
import { useSignal } from '@/services/useSignal';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { Result } from '@/ui/components/results/Result';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export function PhotoValidationScreenContent() {
  const { t } = useTranslation();
  const formName = normalizeOptionalString(useSignal(irParams)?.form_name);
  const { isOnline, isScreenLoading, refreshing, onRefresh, expectedShelfAlert, openCamera } =
    usePhotoValidationScreen();
  const { sheet, presentModal, takeBack } = useSubmissionSheet(isOnline, openCamera);
  const { isExitDialogOpen, requestExit, closeExitDialog, exit } = useExitDialog(takeBack);
  usePhotoValidationHeader(requestExit);
  useFocusMarks();
  useToastReconnection();

  if (isScreenLoading) {
    return (
      <Result
        fullpage
        status="waiting"
        Icon={<ActivityIndicator size={48} color={Color.WHITE} />}
      />
    );
  }
  return (
    <>
      <ScrollView
        style={styles.list}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      >
        <Header formName={formName} />
        <PhotosCarousel />
      </ScrollView>
      <Footer onOpenCamera={openCamera} onSendSurveyPhotos={presentModal} />

      <ModalWindow
        transparent
        animationType="fade"
        visible={isExitDialogOpen}
        onRequestClose={closeExitDialog}
      >
        <ConfirmationDialog
          title={t(Resources.RI_MESSAGE_EXIT_CONFIRMATION)}
          description={t(Resources.RI_MESSAGE_WARNING_EXIT)}
          buttons={{
            confirm: { label: t(Resources.EXIT), action: exit },
            cancel: { label: t(Resources.BACK), action: closeExitDialog },
          }}
        />
      </ModalWindow>
      <BottomSheetModalView {...sheet} expectedShelfAlert={expectedShelfAlert} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: Spacing.MEDIUM },
});
