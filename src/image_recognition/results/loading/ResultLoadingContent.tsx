import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { WaitingResult } from '@/ui/components/results/ResultsIndex';
import { Color } from '@/ui/theme/Color';

export function ResultLoadingContent() {
  const { t } = useTranslation();
  return (
    <WaitingResult
      fullpage
      title={t(Resources.WAIT)}
      description={t(Resources.RI_PROCESSING_RESULT)}
      Icon={<ActivityIndicator color={Color.WHITE} size={48} />}
      style={{ container: { backgroundColor: Color.BLACK_50 } }}
    />
  );
}
