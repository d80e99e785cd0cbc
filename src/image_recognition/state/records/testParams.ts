import type { IRParams } from '@/image_recognition/state/records/IRParams';

/** For tests: what the host opens image recognition with. */
export const testParams: IRParams = {
  surveyId: 12,
  surveyKey: 'k',
  id_field: 7,
  groupId: 5,
  groupTypeText: 'CATEGORY',
  formId: 3,
  pointOfSaleId: 70,
  environmentId: 1,
  tenant: 'acme',
  userId: 34,
  userName: 'ana',
};
