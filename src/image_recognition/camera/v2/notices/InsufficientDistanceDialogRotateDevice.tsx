import { DialogRotateDevice } from '@/image_recognition/camera/controls/notices/DialogRotateDevice';
import { Color } from '@/ui/theme/Color';

/** Asks to turn the phone into landscape for stitched photos. */
export const InsufficientDistanceDialogRotateDevice = () => (
  <DialogRotateDevice
    testID="insufficient-distance-dialog-rotate-device"
    backdropColor={Color.BLACK_SEMI_TRANSPARENT}
  />
);
