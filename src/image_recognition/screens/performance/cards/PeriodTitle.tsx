import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { OverlineText } from '@/ui/typography/TypographyIndex';

/** Both dates are written as "dd/MM". */
interface PeriodTitleProps {
  start: string;
  end: string;
}

export function PeriodTitle({ start, end }: PeriodTitleProps) {
  const { t } = useTranslation();
  return (
    <>
      <OverlineText color={Color.BLACK_500}>
        {t(Resources.RI_MY_PERFORMANCE_PERIOD_FROM_TO, { start, end }).toLocaleUpperCase()}
      </OverlineText>
      <VGap medium />
    </>
  );
}
