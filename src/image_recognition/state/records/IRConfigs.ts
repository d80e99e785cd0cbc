import type { PhotoMode } from '@/image_recognition/state/enums/modules';

/**
 * The host's configuration of image recognition. Log it through `stringifyForLog`, which leaves out
 * the API key.
 */
export interface IRConfigs {
  apiKey?: string;
  /** The identifier of the AWS AppSync API. */
  appSync?: string;
  locale?: string;
  isFreezer?: boolean;
  /** The ids of the forms whose results the promoter may see. */
  canViewResults?: number[];
  /** The ids of the forms whose results the promoter may see and correct. */
  canEditResults?: number[];
  /** The ids of the forms where the promoter's access profile decides on seeing and correcting. */
  formsToOpenResultsByProfile?: number[];
  expectedShelf?: boolean;
  /** Ids of the forms that ask for the expected number of shelves. */
  expectedShelfForm?: number[];
  expectedShelfBlockLevel?: string;
  /** The result's shown fields, with the names of `mapResultFormFieldsToEditField`. */
  visibleFields?: string[];
  readOnlyFields?: string[];
  presenceTrue?: string;
  presenceFalse?: string;
  shouldShowMultiplePrices?: boolean;
  cameraModeAvailable?: PhotoMode[];
  /** Not checked yet; `parseCaptureConfig` does that. */
  captureSettings?: unknown;
  aggregationField?: string;
  aggregationHierarchy?: string[];
  [name: string]: unknown;
}
