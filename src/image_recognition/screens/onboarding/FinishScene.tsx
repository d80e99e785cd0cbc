import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { downloadTrainingPDF } from '@/image_recognition/files/downloadTrainingPDF';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { Touchable } from '@/ui/components/Touchable';
import { CheckCircle } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { Headline5Text, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

const REMINDERS = [
  Resources.FINISH_ONBOARDING_MODULE_OPTION,
  Resources.FINISH_ONBOARDING_FRONT_OPTION,
  Resources.FINISH_ONBOARDING_UP_OPTION,
  Resources.FINISH_ONBOARDING_NO_BLOCKING_OPTION,
];

/** The last page: a summary, the training document, and the button to start. */
export function FinishScene({ onFinish }: { onFinish: () => void }) {
  const { t } = useTranslation();

  const openTraining = () => {
    trackIREvent({ eventName: MixPanelEvents.ONBOARDING_DOWNLOAD_PDF });
    void downloadTrainingPDF();
  };
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <View style={styles.reminders}>
        <Headline5Text color={Color.WHITE}>{t(Resources.FINISH_ONBOARDING_TITLE)}</Headline5Text>
        {REMINDERS.map((reminder) => (
          <View key={reminder} style={styles.reminder}>
            <CheckCircle width={24} height={24} color={Color.GREEN_500} />
            <View style={styles.reminderText}>
              <SubtitleSmallText color={Color.WHITE}>{t(reminder)}</SubtitleSmallText>
            </View>
          </View>
        ))}
      </View>
      <View style={styles.footer}>
        <SubtitleSmallText align="center" color={Color.WHITE}>
          {t(Resources.FINISH_ONBOARDING_FOOTER_TITLE)}
        </SubtitleSmallText>
        <Touchable accessibilityRole="link" style={styles.link} onPress={openTraining}>
          <SubtitleSmallText align="center" color={Color.BLUE_300}>
            {t(Resources.FINISH_ONBOARDING_FOOTER_LINK)}
          </SubtitleSmallText>
        </Touchable>
        <PrimaryButton block size="large" onPress={() => onFinish()}>
          {t(Resources.FINISH_ONBOARDING_FOOTER_BUTTON)}
        </PrimaryButton>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: Spacing.LARGE },
  reminders: { gap: Spacing.LARGE },
  reminder: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
  reminderText: { flexShrink: 1 },
  footer: { gap: Spacing.EXTRA_SMALL },
  link: { minHeight: 44, justifyContent: 'center' },
});
