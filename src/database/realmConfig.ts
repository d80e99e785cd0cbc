import { favoritePosSchemas } from '@/database/schemas/favoritePos';
import { imageRecognitionSchemas } from '@/database/schemas/imageRecognition';
import { posDetailsSchemas } from '@/database/schemas/posDetails';
import { syncLastUpdateSchemasList } from '@/database/schemas/syncLastUpdate';

/** Type names, fields and the version are a stored format: a changed layout needs a new version. */
export const realmConfig = {
  schema: [
    ...syncLastUpdateSchemasList,
    ...posDetailsSchemas,
    ...favoritePosSchemas,
    ...imageRecognitionSchemas,
  ],
  schemaVersion: 26,
} as const;
