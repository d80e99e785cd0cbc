import { useTranslation } from 'react-i18next';
import { HelpIcon } from '@/image_recognition/results/details/inputs/HelpIcon';
import { Row } from '@/ui/components/Row';
import { VGap } from '@/ui/components/VGap';
import { ExclamationCircle } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodySmallText, BodyText } from '@/ui/typography/TypographyIndex';

/** The texts are translation keys. */
export interface TooltipContent {
  title: string;
  description: string;
}

interface InputLabelProps {
  label: string;
  tooltipContent: TooltipContent;
}

export function InputLabel({ label, tooltipContent }: InputLabelProps) {
  const { t } = useTranslation();
  const explanation = (
    <>
      <BodySmallText color={Color.WHITE}>{t(tooltipContent.title)}</BodySmallText>
      <VGap small />
      <BodyText color={Color.WHITE} fontStyle="italic">
        {t(tooltipContent.description)}
      </BodyText>
      <VGap small />
    </>
  );
  return (
    <Row align="center" style={{ gap: Spacing.SMALL }}>
      <BodyText color={Color.BLACK_900}>{label}</BodyText>
      <HelpIcon label={label} content={explanation}>
        <ExclamationCircle width={15} height={15} color={Color.BLACK_600} />
      </HelpIcon>
    </Row>
  );
}
