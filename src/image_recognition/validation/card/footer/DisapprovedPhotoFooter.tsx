import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ConfirmationDialogWrapper } from '@/image_recognition/components/dialogs/ConfirmationDialogWrapper';
import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import { BaseCardFooter } from '@/image_recognition/validation/card/footer/BaseCardFooter';
import { CameraButtonOutlineIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

interface DisapprovedPhotoFooterProps {
  moduleId: string;
  /** The reasons why the photo was rejected. */
  text: string;
  onEdit: () => void;
}

export function DisapprovedPhotoFooter({ moduleId, text, onEdit }: DisapprovedPhotoFooterProps) {
  const { t } = useTranslation();
  const [isAsking, setIsAsking] = useState(false);

  return (
    <>
      <BaseCardFooter
        moduleId={moduleId}
        cardType={ValidationStatus.REJECTED}
        contentText={text}
        actionButton={{
          icon: <CameraButtonOutlineIcon width={17} height={15} color={Color.WHITE} />,
          text: t(Resources.RI_REPLACE_PHOTO).toLocaleUpperCase(),
          onPress: () => setIsAsking(true),
        }}
      />
      <ConfirmationDialogWrapper
        isOpen={isAsking}
        title={Resources.RI_MESSAGE_EDIT_MODULE}
        onConfirm={() => {
          // The dialog closes first, because on an iPhone it would cover the camera.
          setIsAsking(false);
          onEdit();
        }}
        onCancel={() => setIsAsking(false)}
      />
    </>
  );
}
