import { Resources } from '@/i18n/Resources';
import { PhotoMode } from '@/image_recognition/state/enums/modules';

export interface OnboardingEntry {
  /** The title and description are translation keys; the last page has its own texts. */
  title?: string;
  description?: string;
  photoMode?: PhotoMode;
}

export const FIRST_PAGE_INDEX = 0;
export const LAST_PAGE_INDEX = 3;
export const ONE_PAGE = 1;

export const carouselData: OnboardingEntry[] = [
  {
    title: Resources.ONBOARDING_PAGE_ONE_TITLE,
    description: Resources.ONBOARDING_PAGE_ONE_DESCRIPTION,
    photoMode: PhotoMode.SUFFICIENT,
  },
  {
    title: Resources.ONBOARDING_PAGE_TWO_TITLE,
    description: Resources.ONBOARDING_PAGE_TWO_DESCRIPTION,
    photoMode: PhotoMode.INSUFFICIENT,
  },
  {
    title: Resources.ONBOARDING_PAGE_THREE_TITLE,
    description: Resources.ONBOARDING_PAGE_THREE_DESCRIPTION,
    photoMode: PhotoMode.HORIZONTAL,
  },
  {},
];
