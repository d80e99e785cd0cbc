import type { realmConfig } from '@/database/realmConfig';
import type { NewRecordOf, RecordOf } from '@/database/schema';

type AnySchema = (typeof realmConfig)['schema'][number];
type KeyedSchema = Extract<AnySchema, { primaryKey: string }>;

/** The record types that can be read by themselves. */
export type RecordName = Exclude<AnySchema, { embedded: true }>['name'];
/** The record types that are looked up, created and deleted by their primary key. */
export type KeyedRecordName = KeyedSchema['name'];

type SchemaNamed<Name extends string> = Extract<AnySchema, { name: Name }>;
type KeyedSchemaNamed<Name extends string> = Extract<KeyedSchema, { name: Name }>;
type KeyNameOf<Name extends KeyedRecordName> = KeyedSchemaNamed<Name>['primaryKey'];

export type StoredRecord<Name extends RecordName> = RecordOf<SchemaNamed<Name>>;
export type NewRecord<Name extends KeyedRecordName> = NewRecordOf<KeyedSchemaNamed<Name>>;
export type PrimaryKey<Name extends KeyedRecordName> = NewRecord<Name>[KeyNameOf<Name> &
  keyof NewRecord<Name>];
/** A record's primary key together with the fields to change. */
export type RecordChanges<Name extends KeyedRecordName> = Partial<NewRecord<Name>> &
  Pick<NewRecord<Name>, KeyNameOf<Name> & keyof NewRecord<Name>>;
