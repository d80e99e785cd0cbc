import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ConnectionBanner } from '@/image_recognition/validation/banner/ConnectionBanner';
import { deviceSettings } from '@/platform/deviceSettings';
import { CloudSlash, ExclamationReload, ExclamationTriangle } from '@/ui/icons/IconsIndex';

const doNothing = () => {};

/** Once closed, this banner comes back only when the connection is lost again. */
export function NoConnectionBanner() {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(true);
  if (!isShown) return null;
  return (
    <ConnectionBanner
      icon={<CloudSlash />}
      message={t(Resources.RI_BANNER_NO_CONNECTION)}
      buttons={[
        { title: t(Resources.RI_CONTINUE_NO_CHECK_QUALITY), onPress: () => setIsShown(false) },
        { title: t(Resources.RI_SEARCH_WIFI), onPress: () => void deviceSettings.openWifi() },
      ]}
    />
  );
}

export function SlowConnectionBanner() {
  const { t } = useTranslation();
  return (
    <ConnectionBanner
      icon={<ExclamationTriangle />}
      message={t(Resources.RI_BANNER_WEAK_CONNECTION)}
      buttons={[
        { title: t(Resources.RI_BUTTON_KEEP_WEAK_CONNECTION), onPress: doNothing },
        { title: t(Resources.RI_SEARCH_WIFI), onPress: doNothing },
      ]}
    />
  );
}

export function NoServerResponseBanner() {
  const { t } = useTranslation();
  return (
    <ConnectionBanner
      icon={<ExclamationReload />}
      message={t(Resources.RI_BANNER_SERVER_ERROR)}
      buttons={[
        { title: t(Resources.RI_CONTINUE_NO_QUALITY_CHECK_BUTTON), onPress: doNothing },
        { title: t(Resources.TRY_AGAIN), onPress: doNothing },
      ]}
    />
  );
}
