import { defineSchema } from '@/database/schema';

export const FavoritePosSchemaName = 'FavoritePos';

/** The points of sale that the user marked; the id is the number written as text. */
const favoritePosSchema = defineSchema({
  name: FavoritePosSchemaName,
  primaryKey: 'id',
  properties: {
    id: 'text',
  },
});

export const favoritePosSchemas = [favoritePosSchema] as const;
