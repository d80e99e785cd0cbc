import { defineSchema, type NewRecordOf, type RecordOf } from '@/database/schema';

export const PosDetailsSchemaName = 'POS_DETAILS';

const posDetailsCustomFieldSchema = defineSchema({
  name: 'POS_DETAILS_CUSTOM_FIELD',
  embedded: true,
  properties: {
    id: 'integer',
    name: 'text',
    value: 'text',
    visibleOnMobile: 'flag',
  },
});

/** A point of sale as the sync server sent it. */
const posDetailsSchema = defineSchema({
  name: PosDetailsSchemaName,
  primaryKey: 'id',
  sortedBy: ['name'],
  indexed: ['typeId', 'profileId', 'bannerId', 'chainId', 'cityName', 'regionalId'],
  properties: {
    id: 'integer',
    code: 'text?',
    name: 'text',
    registrationNumber: 'text?',
    companyName: 'text?',
    phone: 'text?',
    revenue: 'real?',
    comercialName: 'text?',
    bannerId: 'integer',
    bannerName: 'text',
    chainId: 'integer',
    chainName: 'text',
    chainCode: 'text?',
    channelId: 'integer?',
    channelName: 'text?',
    typeId: 'integer?',
    typeName: 'text?',
    profileId: 'integer?',
    profileName: 'text?',
    regionalId: 'integer',
    regionalName: 'text',
    macroRegionalId: 'integer',
    macroRegionalName: 'text',
    cityId: 'integer?',
    cityName: 'text?',
    neighborhood: 'text?',
    zipCode: 'text?',
    street: 'text?',
    number: 'text?',
    complement: 'text?',
    latitude: 'real?',
    longitude: 'real?',
    customFieldList: [posDetailsCustomFieldSchema],
  },
});

export const posDetailsSchemas = [posDetailsSchema, posDetailsCustomFieldSchema] as const;

export type PosDetailsRecord = RecordOf<typeof posDetailsSchema>;
export type NewPosDetailsRecord = NewRecordOf<typeof posDetailsSchema>;
