import { defineSchema } from '@/database/schema';

export const SyncLastUpdateSchemaName = 'SyncLastUpdate';

/** When each kind of sync last completed. */
const syncLastUpdateSchema = defineSchema({
  name: SyncLastUpdateSchemaName,
  primaryKey: 'type',
  properties: {
    type: 'text',
    lastUpdate: 'timestamp',
  },
});

export const syncLastUpdateSchemasList = [syncLastUpdateSchema] as const;
