import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Resources } from '@/i18n/Resources';
import { FaqScreenTestIds } from '@/image_recognition/components/testIds';
import { downloadTrainingPDF } from '@/image_recognition/files/downloadTrainingPDF';
import { CollapsableCard } from '@/image_recognition/screens/faq/CollapsableCard';
import { getTranslatedMessage } from '@/image_recognition/screens/faq/getTranslatedMessage';
import { Header } from '@/image_recognition/screens/faq/Header';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { useIRAnalytics } from '@/image_recognition/state/analytics/useIRAnalytics';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';

const questions = Array.from({ length: 13 }, (_, position) => String(position + 1));

/** Frequent questions about image recognition. */
export function FaqScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { trackEvent } = useIRAnalytics();

  useEffect(() => trackEvent(MixPanelEvents.FAQ_OPEN, {}), [trackEvent]);

  const openTraining = () => {
    trackEvent(MixPanelEvents.FAQ_PDF_DOWNLOAD, {});
    void downloadTrainingPDF();
  };
  return (
    <SafeAreaView
      edges={['left', 'right', 'bottom']}
      style={[styles.page, { backgroundColor: theme.colors.background }]}
    >
      <View style={styles.header}>
        <Header />
      </View>
      <ScrollView
        testID={FaqScreenTestIds.questionsList}
        style={styles.list}
        contentContainerStyle={styles.listContent}
      >
        {questions.map((number) => (
          <CollapsableCard key={number} {...getTranslatedMessage(number)} />
        ))}
      </ScrollView>
      <View style={styles.button}>
        <PrimaryButton
          block
          size="large"
          testID={FaqScreenTestIds.downloadPdfButton}
          onPress={openTraining}
        >
          {t(Resources.RI_FAQ_TRAINING_BUTTON)}
        </PrimaryButton>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { paddingHorizontal: Spacing.MEDIUM },
  list: { flex: 1 },
  listContent: { paddingVertical: Spacing.SMALL, paddingHorizontal: Spacing.MEDIUM },
  button: { padding: Spacing.MEDIUM },
});
