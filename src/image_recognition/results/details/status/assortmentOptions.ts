import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import type { DropdownOption } from '@/image_recognition/results/details/inputs/Dropdown';
import { AssortmentStatus } from '@/image_recognition/state/enums/results';

const LABELS: Record<string, string> = {
  [AssortmentStatus.MANDATORY]: Resources.RI_REQUIRED_ON_ASSORTMENT,
  [AssortmentStatus.OPTIONAL]: Resources.RI_OPTIONAL_ON_ASSORTMENT,
  [AssortmentStatus.OUT_OF_ASSORTMENT]: Resources.RI_OUT_OF_ON_ASSORTMENT,
};

export const getStatusString = (status?: string | null): string =>
  i18n.t(LABELS[status ?? ''] ?? Resources.RI_REQUIRED_ON_ASSORTMENT);

export const itemOptions: readonly DropdownOption[] = Object.values(AssortmentStatus).map(
  (value) => ({
    get label() {
      return getStatusString(value);
    },
    value,
  }),
);
