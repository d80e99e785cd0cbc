import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

/** A product that is out of stock takes no space, even if the promoter can't correct the space. */
export const NO_SPACE: Partial<ResultItem> = {
  presenceShelf: false,
  facing: 0,
  facingCm: 0,
  facingLinear: 0,
  presencePallet: false,
  facingPallet: 0,
  facingCmPallet: 0,
  facingLinearPallet: 0,
  presenceTotal: false,
  facingTotal: 0,
  facingCmTotal: 0,
  facingLinearTotal: 0,
};
