import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { WarningBTSAlert } from '@/image_recognition/validation/alerts/BTSAlertCard';
import { usePhotoModuleData } from '@/image_recognition/validation/alerts/usePhotoModuleData';

/** Warns if there are more or fewer modules than the service expects. */
export function ModuleAlert() {
  const { t } = useTranslation();
  const { expectedTotal, currentModuleLength, isModuleAlertVisible } = usePhotoModuleData();
  if (!isModuleAlertVisible) return null;

  const quantity = t(
    currentModuleLength > expectedTotal
      ? Resources.RI_BOTTOM_SHEET_MODULE_ALERT_MESSAGE_MORE
      : Resources.RI_BOTTOM_SHEET_MODULE_ALERT_MESSAGE_LESS,
  );
  return (
    <WarningBTSAlert
      title={t(Resources.RI_PHOTOGRAPHED_MODULES)}
      text={t(Resources.RI_BOTTOM_SHEET_MODULE_ALERT_MESSAGE, { quantity })}
      count={currentModuleLength}
      total={expectedTotal}
    />
  );
}
