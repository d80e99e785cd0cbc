import type { PhotoMode } from '@/image_recognition/state/enums/modules';

/** The host's configuration of image recognition. It holds the API key: see `stringifyForLog`. */
export interface IRConfigs {
  apiKey?: string;
  /** The identifier of the AWS AppSync API. */
  appSync?: string;
  locale?: string;
  isFreezer?: boolean;
  /** Ids of the forms whose results may be seen, corrected, or either by access profile. */
  canViewResults?: number[];
  canEditResults?: number[];
  formsToOpenResultsByProfile?: number[];
  expectedShelf?: boolean;
  /** Ids of the forms that ask for the expected number of shelves. */
  expectedShelfForm?: number[];
  expectedShelfBlockLevel?: string;
  /** Names as in `mapResultFormFieldsToEditField`. */
  visibleFields?: string[];
  readOnlyFields?: string[];
  presenceTrue?: string;
  presenceFalse?: string;
  shouldShowMultiplePrices?: boolean;
  cameraModeAvailable?: PhotoMode[];
  /** Unchecked: see `parseCaptureConfig`. */
  captureSettings?: unknown;
  aggregationField?: string;
  aggregationHierarchy?: string[];
  [name: string]: unknown;
}
