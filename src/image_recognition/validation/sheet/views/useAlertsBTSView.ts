import { usePhotoModuleData } from '@/image_recognition/validation/alerts/usePhotoModuleData';
import type { BottomSheetStatus } from '@/image_recognition/validation/sheet/BottomSheetType';

export function useAlertsBTSView(alerts: BottomSheetStatus[]) {
  const { isModuleAlertVisible } = usePhotoModuleData();
  const photos = alerts.reduce((sum, { count }) => sum + count, 0);
  return { shouldUsePlural: photos + Number(isModuleAlertVisible) > 1 };
}
