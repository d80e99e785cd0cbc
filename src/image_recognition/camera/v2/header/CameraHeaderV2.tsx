import { CameraExit } from '@/image_recognition/camera/v2/header/CameraExit';
import { CameraHeaderCloseButton } from '@/image_recognition/camera/v2/header/CameraHeaderCloseButton';
import { CameraHeaderInfoButton } from '@/image_recognition/camera/v2/header/CameraHeaderInfoButton';
import { Row } from '@/ui/components/Row';

export const CameraHeaderV2 = () => (
  <CameraExit>
    {({ orientation, onClose, onInfo }) => (
      <Row align="center" justify="space-between">
        <CameraHeaderCloseButton onClose={onClose} />
        <CameraHeaderInfoButton orientation={orientation} onInfo={onInfo} />
      </Row>
    )}
  </CameraExit>
);
