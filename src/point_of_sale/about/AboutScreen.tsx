import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { version } from '../../../package.json';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/about/AboutScreen.styles';
import { useAboutScreen } from '@/point_of_sale/about/useAboutScreen';
import { HTMLViewerDialog } from '@/ui/components/HTMLViewerDialog/HTMLViewerDialog';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';

export function AboutScreen() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { appVersion, isPrivacyOpen, openPrivacy, closePrivacy } = useAboutScreen();

  return (
    <View style={styles.screen}>
      <Text style={styles.version}>{t(Resources.CHANGELOG_VERSION) + appVersion}</Text>
      <Text style={[styles.version, styles.bundleVersion]}>
        {t(Resources.RN_CHANGELOG_VERSION) + version}
      </Text>
      <View style={styles.footer}>
        <Touchable style={styles.button} onPress={openPrivacy}>
          <Text style={styles.buttonLabel}>{t(Resources.ABOUT_PRIVACY_NOTICE)}</Text>
        </Touchable>
      </View>
      <HTMLViewerDialog
        visible={isPrivacyOpen}
        msg={{ html: t(Resources.PRIVACY_NOTICE_HTML_TEXT) }}
        onClose={closePrivacy}
      />
    </View>
  );
}
