import type { UserParamsRecord } from '@/database/schemas/imageRecognition';
import type { UserParams } from '@/image_recognition/state/records/UserParams';

type StoredText = string | null | undefined;

/** Turns the stored texts into the values that the screens use. */
export function parseUserParamsEntityToParams(
  stored: Partial<UserParamsRecord>,
): UserParams & { tenant: string; userName: string } {
  return {
    tenant: '',
    userName: '',
    locale: stored.locale ?? undefined,
    isFreezer: parseFlag(stored.isFreezer),
    canViewResults: parseNumbers(stored.canViewResults),
    canEditResults: parseNumbers(stored.canEditResults),
    expectedShelf: parseFlag(stored.expectedShelf),
    expectedShelfForm: parseNumbers(stored.expectedShelfForm),
    visibleFields: stored.visibleFields?.split(','),
    presenceTrue: stored.presenceTrue ?? undefined,
    presenceFalse: stored.presenceFalse ?? undefined,
    readOnlyFields: stored.readOnlyFields?.split(','),
    shouldShowMultiplePrices: parseFlag(stored.shouldShowMultiplePrices),
  };
}

const parseFlag = (text: StoredText) => (text ? text === 'true' : undefined);
const parseNumbers = (text: StoredText) => text?.split(',').map(Number);
