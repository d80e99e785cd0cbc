import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { DefaultResult, type ResultProps } from '@/ui/components/results/Result';
import { NoConnection } from '@/ui/icons/IconsIndex';
import { useTheme } from '@/ui/theme/useTheme';
import { SubtitleText } from '@/ui/typography/TypographyIndex';

interface NoConnectionStateProps {
  showFullPage?: boolean;
  style?: ResultProps['style'];
}

export function NoConnectionState({ showFullPage, style }: NoConnectionStateProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <DefaultResult
      fullpage={showFullPage}
      style={style}
      title={<SubtitleText>{t(Resources.NO_CONNECTION)}</SubtitleText>}
      description={t(Resources.PERFECT_STORE_EMPTY_STATE_TRY_AGAIN_LATER)}
      Icon={<NoConnection width={32} height={32} color={theme.colors.corporateBlack400} />}
    />
  );
}
