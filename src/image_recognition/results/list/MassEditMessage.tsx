import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { BodyText } from '@/ui/typography/TypographyIndex';

/** Says how many products are selected. */
export function MassEditMessage({ count }: { count: number }) {
  const { t } = useTranslation();
  if (count === 0) return <BodyText>{t(Resources.RI_RESULT_SCREEN_MASS_EDIT_MESSAGE)}</BodyText>;
  return (
    <BodyText>
      {count === 1
        ? t(Resources.RI_RESULT_SCREEN_MASS_EDIT_ONE_SELECTION)
        : t(Resources.RI_RESULT_SCREEN_MASS_EDIT_MULTIPLE_SELECTIONS, { count })}
    </BodyText>
  );
}
