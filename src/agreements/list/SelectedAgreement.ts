import type { Agreement } from '@/agreements/api/agreementRecords';

/** An agreement at the point of sale under which it was touched. */
export interface SelectedAgreement extends Agreement {
  posId: number;
}
