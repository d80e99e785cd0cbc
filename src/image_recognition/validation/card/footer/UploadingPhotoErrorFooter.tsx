import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { verticalScale } from '@/image_recognition/components/screenScale';
import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import { BaseCardFooter } from '@/image_recognition/validation/card/footer/BaseCardFooter';
import { useModuleValidationStatus } from '@/image_recognition/validation/card/useModuleValidationStatus';
import { Sync } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

const SIZE = verticalScale(13);

export function UploadingPhotoErrorFooter({ moduleId }: { moduleId: string }) {
  const { t } = useTranslation();
  const { setNotProcessedStatus } = useModuleValidationStatus();
  return (
    <BaseCardFooter
      moduleId={moduleId}
      cardType={ValidationStatus.UPLOAD_ERROR}
      actionButton={{
        icon: <Sync width={SIZE} height={SIZE} color={Color.WHITE} />,
        text: t(Resources.TRY_AGAIN).toLocaleUpperCase(),
        onPress: () => setNotProcessedStatus(moduleId),
      }}
    />
  );
}
