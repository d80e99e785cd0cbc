import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/image_recognition/results/loading/ResultNetworkContent.styles';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { deviceSettings } from '@/platform/deviceSettings';
import { PrimaryButton, SecondaryButton } from '@/ui/components/buttons/ButtonVariants';
import { VGap } from '@/ui/components/VGap';
import { useStyles } from '@/ui/theme/useStyles';
import { BodyText, Headline5Text } from '@/ui/typography/TypographyIndex';

const log = auditLog([LoggerModules.IR_EDITING_RESULTS]);

interface ResultNetworkContentProps {
  onContinue: (contentName: string) => void;
}

export function ResultNetworkContent({ onContinue }: ResultNetworkContentProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  useEffect(() => log('Result Network Content opened without internet connection'), []);

  return (
    <View style={styles.container}>
      <Headline5Text align="center">{t(Resources.NO_CONNECTION)}</Headline5Text>
      <View style={styles.block}>
        <BodyText align="center">{t(Resources.RI_NETWORK_NO_CONNECTION)}</BodyText>
      </View>
      <View style={styles.block}>
        <PrimaryButton
          size="medium"
          onPress={() => {
            log('User opened wifi Settings');
            void deviceSettings.openWifi();
          }}
        >
          {t(Resources.RI_SEARCH_WIFI)}
        </PrimaryButton>
        <VGap small />
        <SecondaryButton onPress={() => onContinue('ResultNoInternetScreen')}>
          {t(Resources.RI_CONTINUE_NO_CHECK_QUALITY)}
        </SecondaryButton>
      </View>
    </View>
  );
}
