import type {
  JobDisplayType,
  ModuleTags,
  PhotoMode,
  ValidationProblems,
  ValidationStatus,
} from '@/image_recognition/state/enums/modules';
import type { Landscape, ZoomFactor } from '@/image_recognition/state/enums/camera';

export interface CapturedPhoto {
  /** The photo's path, with or without "file://" before it. */
  uri: string;
  /** Absent for an upright photo. */
  landscape?: Landscape;
  /** The photo's size when it was taken; not always known. */
  width?: number;
  height?: number;
}

export interface CaptureMetrics {
  originalWidth: number;
  originalHeight: number;
  captureTimeMs: number;
  processedWidth: number;
  processedHeight: number;
  processedSizeMB: number;
  processingTimeMs: number;
  totalTimeMs: number;
}

export interface ModuleMetadata {
  cameraLensType?: ZoomFactor;
  captureMetrics?: CaptureMetrics;
  /** When all photos were uploaded for validation, in milliseconds since 1970. */
  startedValidationTime?: number;
}

/** One photographed module, or one chest-freezer photo, until its survey is finished. */
export interface CapturedModule {
  id: string;
  protocol: PhotoMode;
  displayType: JobDisplayType;
  landscape?: Landscape;
  /** Up to three photos for a stitched module, else one. */
  photos: CapturedPhoto[];
  validationStatus: ValidationStatus;
  metadata?: ModuleMetadata;
  tags: ModuleTags[];
  /**
   * The module's number among the survey's shelf modules, from 1; chest-freezer photos have none.
   */
  moduleIndex?: number;
  /** The module's place among all of the survey's modules, from 1. */
  displayIndex?: number;
  /** The number of the chest freezer, from 1. */
  freezerIndex?: number;
  /** The photo's number within its freezer, from 1. */
  freezerPhotoIndex?: number;
  /** The key of the module's pre-processing job, once there is one. */
  jobPk?: string;
  /**
   * Why the photos were rejected; undefined stands for a problem that this version doesn't know.
   */
  validationProblems?: (ValidationProblems | undefined)[];
}
