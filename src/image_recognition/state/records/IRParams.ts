import type { IRConfigs } from '@/image_recognition/state/records/IRConfigs';

/** What the host passes when it opens image recognition for one item of one of its surveys. */
export interface IRParams {
  surveyId: number | string;
  surveyKey?: string;
  id_field: number | string;
  groupId?: number;
  /** The two ids exactly as the host wrote them; the result for the host repeats them. */
  hostIds?: { id_field?: unknown; groupId?: unknown };
  /** The group type's code; `groupTypeText` is its text. */
  groupType?: number | string;
  groupTypeText: string;
  formId: number;
  form_name?: string;
  pointOfSaleId: number;
  environmentId: number;
  tenant: string;
  userId: number;
  userName: string;
  /** The employee's name. */
  nomeColaborador?: string;
  appVersion?: string;
  /** What the host knows about the survey and its items, as JSON text. */
  customInfo?: string;
  configsParsed?: IRConfigs;
  [name: string]: unknown;
}
