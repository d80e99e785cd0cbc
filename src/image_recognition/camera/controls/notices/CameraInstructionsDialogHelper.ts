import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import { isLandscapeOrientation } from '@/image_recognition/camera/device/orientationRules';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { runInDevMode } from '@/services/runInDevMode';

const MESSAGES: Partial<Record<PhotoMode, string>> = {
  SUFFICIENT: Resources.RI_TAKE_ONE_PHOTO_FROM_LEFT_TO_RIGHT,
  INSUFFICIENT: Resources.RI_TAKE_UNTIL_3_PHOTOS_TOP_TO_BOTTOM,
};

/** What the first openings of the camera say about a capture protocol, and when. */
export class CameraInstructionsDialogHelper {
  private readonly dialogMessage: string;

  /** Under which the showings are counted. */
  private readonly dialogKey: Record<PhotoMode, string> = {
    SUFFICIENT: 'camera.screen.dialog.sufficient.count',
    INSUFFICIENT: 'camera.screen.dialog.insufficient.count',
    HORIZONTAL: 'camera.screen.dialog.horizontal.count',
  };

  constructor(private readonly photoMode: PhotoMode) {
    const message = MESSAGES[photoMode];
    this.dialogMessage = message ? i18n.t(message) : '';
  }

  getDialogKey(): string {
    const key: string | undefined = this.dialogKey[this.photoMode];
    if (key) return key;
    runInDevMode(() =>
      auditLog(LoggerModules.IR_CAMERA)(
        `Chave de diálogo não encontrada para o modo: ${this.photoMode}`,
      ),
    );
    return '';
  }

  /** Stitched photos are taken in landscape, and explained there. */
  showDialog(isVisible: boolean, orientation: ScreenOrientation): boolean {
    return (
      isVisible && (this.photoMode === PhotoMode.SUFFICIENT || isLandscapeOrientation(orientation))
    );
  }

  /** Whoever has just turned the phone gets the time to read. */
  stopDialogTimer(orientation: ScreenOrientation): boolean {
    return this.photoMode === PhotoMode.INSUFFICIENT && isLandscapeOrientation(orientation);
  }

  /** The protocol whose drawing goes with the message. */
  getImageSrc(): PhotoMode | undefined {
    return this.dialogMessage ? this.photoMode : undefined;
  }

  getDialogMsg(): string {
    return this.dialogMessage;
  }
}
