import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import { PresetOption } from '@/image_recognition/results/sheets/presets/PresetOption';
import { resultScreenList } from '@/image_recognition/state/signals/resultSignals';

export const getPresetBadge = (option: PresetOption): string | undefined =>
  option === PresetOption.CATEGORY ? i18n.t(Resources.RI_CAMERA_BADGE_NEW) : undefined;

/** Without a product in any category there is none to choose. */
export const shouldRenderPreset = (option: PresetOption): boolean =>
  option !== PresetOption.CATEGORY ||
  resultScreenList.get().some(({ categoryId }) => categoryId != null);
