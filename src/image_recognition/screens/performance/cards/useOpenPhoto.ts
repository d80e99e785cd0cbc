import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { hasHttpProtocol } from '@/image_recognition/files/photoPaths';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { showErrorToast } from '@/ui/toasts/toasts';

/** The length of "https://". */
const LENGTH_WITHOUT_HOST = 8;

/** Opens a photo from the cloud, or shows an error if its address is useless. */
export function useOpenPhoto() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();

  return useCallback(
    (url: string): void => {
      if (url.length > LENGTH_WITHOUT_HOST && hasHttpProtocol(url)) {
        navigate(NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW, { imagesUri: [url] });
        return;
      }
      auditLog(LoggerModules.IR_MY_PERFORMANCE)('Error @ opening Photo from given Firebase URL');
      showErrorToast({
        customMessage: t(Resources.RI_MY_PERFORMANCE_ERROR_LAST_PHOTO_ALERT_MESSAGE),
      });
    },
    [navigate, t],
  );
}
