import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Styles } from '@/agreements/documents/AgreementsDocDownloadScreen.styles';
import { DownloadProgressBar } from '@/agreements/documents/DownloadProgressBar';
import { useDocumentDownload } from '@/agreements/documents/useDocumentDownload';
import { Resources } from '@/i18n/Resources';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { Touchable } from '@/ui/components/Touchable';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyLargeText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

export function AgreementsDocDownloadScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const styles = useStyles(Styles);
  const { fileName, fileUrl } =
    useRouteParams<typeof NavigationRoutes.AGREEMENTS_DOC_DOWNLOAD_SCREEN>() ?? {};
  const { progress, hasFailed, downloadFile, cancelDownload } = useDocumentDownload();

  useEffect(() => {
    void downloadFile({ fileName, fileUrl });
  }, [downloadFile, fileName, fileUrl]);

  return (
    <View style={styles.screen}>
      {hasFailed ? (
        <ErrorState />
      ) : (
        <>
          <SubtitleSmallText color={colors.textColor}>
            {t(Resources.COMMERCIAL_AGREEMENTS_DOC_DOWNLOAD_LABEL)}
          </SubtitleSmallText>
          <View style={styles.bar}>
            <DownloadProgressBar progress={progress} />
          </View>
        </>
      )}
      <Touchable onPress={cancelDownload}>
        <BodyLargeText style={styles.link}>
          {t(Resources.COMMERCIAL_AGREEMENTS_DOC_DOWNLOAD_CANCEL)}
        </BodyLargeText>
      </Touchable>
    </View>
  );
}
