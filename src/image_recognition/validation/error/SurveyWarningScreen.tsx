import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Resources } from '@/i18n/Resources';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { leaveImageRecognition } from '@/image_recognition/survey/finish/leaveImageRecognition';
import { Styles } from '@/image_recognition/validation/error/SurveyWarningScreen.styles';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import { BodyText, Headline4Text, Headline6Text } from '@/ui/typography/TypographyIndex';

const log = auditLog(LoggerModules.IR_WARNING_SCREEN);

/** Says that this survey item already has its photos. */
export function SurveyWarningScreen() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { survey } = useRouteParams<typeof NavigationRoutes.IMAGE_RECOGNITION_WARNING_SCREEN>();

  useEffect(() => log(`Screen viewed with params: ${stringifyForLog(survey)}`), [survey]);

  const backToMirvo = useCallback(() => {
    log('Backing to Mirvo from Warning Screen');
    useSurveyStore.getState().setCurrentPersistedSurvey(survey);
    leaveImageRecognition();
  }, [survey]);
  useBackToNativeBackHandler({ leaveActivity: true, callback: backToMirvo });

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.heading}>
        <Headline6Text align="center" color={Color.BLACK}>
          {t(Resources.RI_SURVEY_WARNING_HEAD)}
        </Headline6Text>
      </View>
      <View style={styles.content}>
        <Headline4Text align="center" color={Color.BLACK}>
          {t(Resources.RI_SURVEY_WARNING_TITLE)}
        </Headline4Text>
        <BodyText align="center">{t(Resources.RI_SURVEY_WARNING_CONTENT)}</BodyText>
        <PrimaryButton onPress={backToMirvo}>{t(Resources.RI_SURVEY_WARNING_BUTTON)}</PrimaryButton>
      </View>
    </SafeAreaView>
  );
}
