import { differenceInDays } from 'date-fns/differenceInDays';
import { BadgeEnum } from '@/image_recognition/camera/controls/zoom/BadgeEnum';
import { BADGE_DISPLAY_DAYS, ZoomFactor } from '@/image_recognition/state/enums/camera';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';

/** Marks the ultra-wide lens as missing or, for the first days, as new. */
export function shouldShowZoomBadge(zoomFactor: ZoomFactor, isDisabled: boolean): BadgeEnum {
  if (zoomFactor !== ZoomFactor.ZOOM_0_5X) return BadgeEnum.NONE;
  if (isDisabled) return BadgeEnum.ALERT;
  const firstSeen = keyValueStorage.getNumber(MMKVKeys.ZOOM_OPTION_BADGE);
  const isNew = !firstSeen || differenceInDays(Date.now(), firstSeen) < BADGE_DISPLAY_DAYS;
  return isNew ? BadgeEnum.NEW : BadgeEnum.NONE;
}
