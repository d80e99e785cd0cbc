import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import { BaseCardFooter } from '@/image_recognition/validation/card/footer/BaseCardFooter';
import { DisapprovedPhotoFooter } from '@/image_recognition/validation/card/footer/DisapprovedPhotoFooter';
import { UploadingPhotoErrorFooter } from '@/image_recognition/validation/card/footer/UploadingPhotoErrorFooter';

interface PhotoCardFooterProps {
  moduleId: string;
  isConnected: boolean;
  validationStatus?: ValidationStatus;
  disapprovedReasons?: string;
  onEdit: () => void;
}

const { NOT_PROCESSED, UPLOADING, PROCESSING, UPLOAD_ERROR, REJECTED } = ValidationStatus;

/** The states in which a module waits for the service. */
const waiting: ValidationStatus[] = [NOT_PROCESSED, UPLOADING, PROCESSING];

/** Shows how far a module's upload and validation have come. */
export function PhotoCardFooter({
  moduleId,
  isConnected,
  validationStatus,
  disapprovedReasons = '',
  onEdit,
}: PhotoCardFooterProps) {
  if (!validationStatus) return null;
  if (!isConnected && waiting.includes(validationStatus)) {
    return <BaseCardFooter moduleId={moduleId} cardType="NO_CONNECTION" />;
  }
  if (validationStatus === UPLOAD_ERROR) return <UploadingPhotoErrorFooter moduleId={moduleId} />;
  if (validationStatus === REJECTED) {
    return <DisapprovedPhotoFooter moduleId={moduleId} text={disapprovedReasons} onEdit={onEdit} />;
  }
  return <BaseCardFooter moduleId={moduleId} cardType={validationStatus} />;
}
