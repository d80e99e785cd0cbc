import { useEffect, useState } from 'react';
import { AppConstant, Logger } from '@/services/host/hostModules';

const LOG_LINE = '[RN] - About Screen';

export function useAboutScreen() {
  const [appVersion, setAppVersion] = useState('');
  const [isPrivacyOpen, setIsPrivacyOpen] = useState(false);

  useEffect(() => {
    try {
      AppConstant.getAppVersion(setAppVersion);
    } catch {
      Logger.audit(LOG_LINE, 'Error setAppVersion');
    }
  }, []);
  // Has no dependencies on purpose: every render writes a line to the log.
  useEffect(() => Logger.audit(LOG_LINE, 'About'));

  return {
    appVersion,
    isPrivacyOpen,
    openPrivacy: () => setIsPrivacyOpen(true),
    closePrivacy: () => setIsPrivacyOpen(false),
  };
}
