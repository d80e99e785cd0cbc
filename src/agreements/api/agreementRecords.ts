import { z } from 'zod';
import { id, text } from '@/services/rest/fields';
import { listOf } from '@/services/rest/listOf';

const agreement = z.object({
  id,
  campaign_name: text,
  type_agreement: text,
  startDate: text,
  endDate: text,
});

export const posWithAgreementsList = listOf(
  z.object({ pdvId: z.coerce.number(), pdvName: text, agreements: listOf(agreement) }),
);

const extraPoint = z.object({
  subTypeId: id,
  subTypeName: text,
  brands: listOf(z.unknown()),
  skus: listOf(z.object({ sku_id: id, sku_name: text })),
});

export const agreementDetail = z.object({
  contact_name: text,
  contact_email: text,
  contact_phone: text,
  details: listOf(extraPoint),
});

export const agreementDocuments = listOf(z.object({ id, file_name: text, url: text }));

/**
 * The agreement whose tasks the host keeps in one survey category. An id of 0 or an empty text counts
 * as missing: no tasks could be asked for with it.
 */
export const categoryAgreement = z.object({ id: id.refine(Boolean) });

const taskGroup = z.object({
  id,
  agreement_subtype_description: text,
  surveys: listOf(z.object({ survey_id: id, survey_label: text })),
});
export const agreementTaskGroup = taskGroup.nullable();
export const agreementTaskGroups = listOf(taskGroup);

export type ServiceId = z.infer<typeof id>;
export type Agreement = z.infer<typeof agreement>;
export type PosWithAgreements = z.infer<typeof posWithAgreementsList>[number];
export type ExtraPoint = z.infer<typeof extraPoint>;
export type AgreementDetail = z.infer<typeof agreementDetail>;
export type AgreementDocument = z.infer<typeof agreementDocuments>[number];
export type CategoryAgreement = z.infer<typeof categoryAgreement>;
/** One detail of an agreement, with the host surveys that belong to it. */
export type AgreementTaskGroup = z.infer<typeof taskGroup>;
export type AgreementTask = AgreementTaskGroup['surveys'][number];
