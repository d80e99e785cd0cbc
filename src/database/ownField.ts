import type { ScalarField, Schema } from '@/database/schema';
import { Sql } from '@/database/sql';

/** Finds a field by which records can be sorted or told apart. */
export function ownField(schema: Schema, name: string): { field: ScalarField; column: Sql } {
  const own = Object.entries(schema.properties).find(([known]) => known === name);
  if (!own) throw new Error(`${schema.name} has no field "${name}"`);
  if (typeof own[1] !== 'string') throw new Error(`${schema.name}.${name} is a list`);
  return { field: own[1], column: new Sql(`t."${own[0]}"`) };
}
