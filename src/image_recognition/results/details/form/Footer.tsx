import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { PrimaryButton, SecondaryButton } from '@/ui/components/buttons/ButtonsIndex';
import { Row } from '@/ui/components/Row';
import { VGap } from '@/ui/components/VGap';

interface FooterProps {
  isEditable: boolean;
  isSaveDisabled: boolean;
  onCancel: () => void;
  onSubmit: () => void;
}

export function Footer({ isEditable, isSaveDisabled, onCancel, onSubmit }: FooterProps) {
  const { t } = useTranslation();
  return (
    <>
      {isEditable && (
        <Row>
          <PrimaryButton block size="large" disabled={isSaveDisabled} onPress={onSubmit}>
            {t(Resources.SAVE)}
          </PrimaryButton>
        </Row>
      )}
      <Row>
        <SecondaryButton block size="large" onPress={onCancel}>
          {t(isEditable ? Resources.CANCEL : Resources.BACK)}
        </SecondaryButton>
      </Row>
      <VGap small />
    </>
  );
}
