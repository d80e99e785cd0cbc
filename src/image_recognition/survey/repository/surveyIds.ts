import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import { runInDevMode } from '@/services/runInDevMode';

const WITHOUT_ITEM = 'OTHER';

export const createSurveyId = (): string => generateV4Uuid();

/** Names the item of the host's survey that a stored survey answers. */
export const mountApplicationId = (
  hostSurveyId: number | string,
  fieldId: number | string,
  itemId?: number | string | null,
): string => `${hostSurveyId}/${fieldId}/${itemId ?? WITHOUT_ITEM}`;

interface ApplicationIdParts {
  /**
   * The id of the host's survey. Like the other numbers, NaN when its text doesn't begin with
   * digits.
   */
  id: number;
  fieldId: number;
  itemId?: number;
}

export function unmountApplicationId(
  applicationId: string | null | undefined,
): ApplicationIdParts | null {
  if (typeof applicationId !== 'string') {
    // eslint-disable-next-line no-console
    runInDevMode(() => console.error('Error unmounting application ID:', applicationId));
    return null;
  }
  const [id, fieldId, itemId = WITHOUT_ITEM] = applicationId.split('/');
  return {
    id: parseInt(id, 10),
    fieldId: parseInt(fieldId, 10),
    itemId: itemId === WITHOUT_ITEM ? undefined : parseInt(itemId, 10),
  };
}
