import {
  evaluateMegaPixels,
  evaluateUltraWide,
  extractPhotoFormats,
} from '@/image_recognition/screens/splash/device/cameraScores';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { camera } from '@/platform/camera/camera';
import { getErrorMessage } from '@/services/getErrorMessage';

const WEIGHT = 0.6;

export const EvaluateCamera = {
  async run() {
    try {
      const devices = (await camera.loadDevices()).filter(({ position }) => position === 'back');
      const devicesEvaluated = devices.map(({ photoSizes, ...device }) => ({
        ...device,
        enhancedFormats: extractPhotoFormats(photoSizes),
      }));
      const score = devicesEvaluated.reduce(
        (sum, { enhancedFormats }) =>
          sum + evaluateMegaPixels(enhancedFormats.map(({ megaPixels }) => megaPixels)),
        evaluateUltraWide(devices),
      );
      return { devicesEvaluated, score, weight: WEIGHT };
    } catch (error) {
      auditLog(LoggerModules.IR_EVALUATE_DEVICE).error(
        `Camera evaluation failed: ${getErrorMessage(error)}`,
      );
      return { devicesEvaluated: [], score: 0, weight: WEIGHT };
    }
  },
};
