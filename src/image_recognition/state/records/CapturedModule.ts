import type {
  JobDisplayType,
  ModuleTags,
  PhotoMode,
  ValidationProblems,
  ValidationStatus,
} from '@/image_recognition/state/enums/modules';
import type { Landscape, ZoomFactor } from '@/image_recognition/state/enums/camera';

export interface CapturedPhoto {
  /** With or without "file://". */
  uri: string;
  /** Absent for an upright photo. */
  landscape?: Landscape;
  /** Of the photo as it was taken; known for fresh ones only. */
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
  /** Milliseconds since the epoch. */
  startedValidationTime?: number;
}

/** One photographed module, or one chest-freezer photo, until its survey is finished. */
export interface CapturedModule {
  id: string;
  protocol: PhotoMode;
  displayType: JobDisplayType;
  landscape?: Landscape;
  /** Up to three for a stitched module, else one. */
  photos: CapturedPhoto[];
  validationStatus: ValidationStatus;
  metadata?: ModuleMetadata;
  tags: ModuleTags[];
  /** Its number among the survey's shelf modules, from 1; chest-freezer photos have none. */
  moduleIndex?: number;
  /** Its place among all of the survey's modules, from 1. */
  displayIndex?: number;
  /** The number of the chest freezer, from 1. */
  freezerIndex?: number;
  /** The photo's number within its freezer, from 1. */
  freezerPhotoIndex?: number;
  /** The key of its pre-processing job, once there is one. */
  jobPk?: string;
  /** An empty entry for a problem that this version doesn't know. */
  validationProblems?: (ValidationProblems | undefined)[];
}
