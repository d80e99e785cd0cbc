import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { ValidationStatus } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { sendImage } from '@/image_recognition/survey/upload/sendImage';
import { SendImageOrigin } from '@/image_recognition/survey/upload/SendImageOrigin';
import { withoutQuery } from '@/image_recognition/survey/upload/withoutQuery';
import { auditValidation } from '@/image_recognition/survey/prevalidation/auditValidation';
import { updateSignalModule } from '@/image_recognition/survey/prevalidation/updateSignalModule';

interface ModulePhoto {
  /** Absent when the service gave too few addresses. */
  serverUrl?: string;
  /** The photo's path. */
  localPath: string;
}

/** Uploads one photo of a module; true only when the photo store has confirmed it. */
export async function sendModulePhoto(
  surveyPk: string,
  module: CapturedModule,
  { serverUrl, localPath }: ModulePhoto,
  abortSignal?: AbortSignal,
): Promise<boolean> {
  if (abortSignal?.aborted) {
    auditValidation(`Aborted send images for: ${module.id}`);
    return false;
  }
  const fail = (message: string) => {
    trackIREvent({ eventName: MixPanelEvents.PHOTO_UPLOAD_ERROR });
    auditValidation.error(message);
    return false;
  };

  auditValidation(`Starting send images for: ${module.id}`);
  if (!localPath || !serverUrl) {
    const address = serverUrl && withoutQuery(serverUrl);
    return fail(`Photo with localPath ${localPath} and serverUrl ${address} is invalid`);
  }
  module.validationStatus = ValidationStatus.UPLOADING;
  updateSignalModule(module);
  const isStored = await sendImage(
    surveyPk,
    { serverUrl, localPath, fullLocalPath: localPath },
    SendImageOrigin.PHOTO_VALIDATION,
    abortSignal,
    module.jobPk,
  );
  return isStored || fail(`Error sending image for module: ${module.id} - no response received`);
}
