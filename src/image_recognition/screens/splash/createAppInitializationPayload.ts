import type { IRConfigs } from '@/image_recognition/state/records/IRConfigs';

type Values = Record<string, unknown>;

interface NormalizedParams {
  tenant?: unknown;
  environmentId: number;
  surveyId: number;
  surveyKey: string;
  pointOfSaleId: number;
  groupType: number;
  formId: number;
  formName: string;
  fieldId: number;
  fieldName: string;
  userId: number;
  userName: string;
  mixPanelUserId: string;
  configsParsed?: IRConfigs;
}

/** One record for the audit log that describes how image recognition was opened. */
export const createAppInitializationPayload = (
  {
    tenant,
    environmentId,
    surveyId,
    surveyKey,
    pointOfSaleId,
    groupType,
    formId,
    formName,
    fieldId,
    fieldName,
    userId,
    userName,
    mixPanelUserId,
    configsParsed,
  }: NormalizedParams,
  featureToggles: Values,
) => ({
  tenant,
  environmentId,
  surveyId,
  surveyKey,
  pointOfSaleId,
  groupType,
  formId,
  formName,
  fieldId,
  fieldName,
  userId,
  userName,
  mixPanelUserId,
  configsParsed,
  featureToggles,
});

/**
 * Reads the host's own parameters: their names differ between versions, and numbers may be texts.
 */
export const createAppInitializationPayloadFromRaw = (raw: Values, featureToggles: Values) =>
  createAppInitializationPayload(
    {
      tenant: raw.tenant,
      environmentId: toNumber(raw.environmentId),
      surveyId: toNumber(raw.surveyId ?? raw.id_survey),
      surveyKey: toText(raw.surveyKey),
      pointOfSaleId: toNumber(raw.pointOfSaleId),
      groupType: toNumber(raw.groupType ?? raw.groupId ?? raw.formType),
      formId: toNumber(raw.formId ?? raw.id_form),
      formName: toText(raw.formName ?? raw.form_name),
      fieldId: toNumber(raw.fieldId ?? raw.id_field),
      fieldName: toText(raw.fieldName ?? raw.name_field),
      userId: toNumber(raw.userId),
      userName: toText(raw.userName ?? raw.username),
      mixPanelUserId: toText(raw.mixPanelUserId ?? raw.userIdMixpanel),
      configsParsed: raw.configsParsed as IRConfigs | undefined,
    },
    featureToggles,
  );

function toNumber(value: unknown): number {
  const number = typeof value === 'string' || typeof value === 'number' ? Number(value) : 0;
  return Number.isFinite(number) ? number : 0;
}

const toText = (value: unknown): string => (value == null ? '' : String(value));
