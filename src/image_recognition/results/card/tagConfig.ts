import { Resources } from '@/i18n/Resources';
import { InfoTag } from '@/image_recognition/results/tags/tagVariants';
import { AssortmentStatus } from '@/image_recognition/state/enums/results';

/** The texts are translation keys. */
export const tagConfig = {
  [AssortmentStatus.MANDATORY]: {
    Tag: InfoTag.Warning,
    text: Resources.RI_ASSORTMENT_STATUS_REQUIRED,
  },
  [AssortmentStatus.OPTIONAL]: {
    Tag: InfoTag.Informative,
    text: Resources.RI_ASSORTMENT_STATUS_OPTIONAL,
  },
  [AssortmentStatus.OUT_OF_ASSORTMENT]: {
    Tag: InfoTag.Informative,
    text: Resources.RI_ASSORTMENT_STATUS_OUT_OF_ASSORTMENT,
  },
};
