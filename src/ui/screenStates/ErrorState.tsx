import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { DefaultResult, type ResultProps } from '@/ui/components/results/Result';
import { BodySmallInvertText } from '@/ui/typography/TypographyIndex';

type ErrorStateProps = Pick<ResultProps, 'fullpage' | 'style' | 'Icon'>;

/** The error view, with the same texts on every screen. */
export function ErrorState(props: ErrorStateProps) {
  const { t } = useTranslation();
  return (
    <DefaultResult
      {...props}
      title={t(Resources.APPLICATION_UNEXPECTED_ERROR)}
      description={
        <BodySmallInvertText>
          {t(Resources.PERFECT_STORE_EMPTY_STATE_TRY_AGAIN_LATER)}
        </BodySmallInvertText>
      }
    />
  );
}
