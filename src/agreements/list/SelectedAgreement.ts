import type { Agreement } from '@/agreements/api/agreementRecords';

/** An agreement, with the point of sale under which the user pressed it. */
export interface SelectedAgreement extends Agreement {
  posId: number;
}
