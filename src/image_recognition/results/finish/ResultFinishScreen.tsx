import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { SendEditResultStatus } from '@/image_recognition/results/finish/SendEditResultStatus';
import { useResultFinishScreen } from '@/image_recognition/results/finish/useResultFinishScreen';
import { SuccessResult, WaitingResult } from '@/ui/components/results/ResultsIndex';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';
import { Check } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

const style = { container: { backgroundColor: Color.BACKGROUND } };

export function ResultFinishScreen() {
  const { t } = useTranslation();
  const { sendState } = useResultFinishScreen();
  useBackToNativeBackHandler({ blockBackNavigation: true });

  return sendState === SendEditResultStatus.LOADING ? (
    <WaitingResult
      fullpage
      title={t(Resources.WAIT)}
      description={t(Resources.RI_SENDING_RESULTS)}
      Icon={<ActivityIndicator testID="activity-indicator" color={Color.WHITE} size={48} />}
      style={style}
    />
  ) : (
    <SuccessResult
      fullpage
      title={t(Resources.RI_SUCCESS)}
      description={sendState === SendEditResultStatus.SUCCESS && t(Resources.RI_RESULTS_SENT)}
      Icon={<Check width={48} height={48} color={Color.WHITE} />}
      style={style}
    />
  );
}
