/** The files and small tools of image recognition, by their public names. */
export * from '@/image_recognition/files/adjustRotationByOrientation';
export * from '@/image_recognition/files/clearAppCache';
export * from '@/image_recognition/files/downloadTrainingPDF';
export * from '@/image_recognition/files/fileOperations';
export * from '@/image_recognition/files/folders';
export * from '@/image_recognition/files/openPdf';
export * from '@/image_recognition/files/PhotoLandscape';
export * from '@/image_recognition/files/photoPaths';
export * from '@/image_recognition/files/storageSizes';
export * from '@/image_recognition/state/ids/generateV4Uuid';
export * from '@/image_recognition/state/records/configureParams';
export * from '@/image_recognition/state/records/getTenant';
export * from '@/image_recognition/state/records/removeInvalidFieldsWithSummaryLog';
export * from '@/image_recognition/state/foreground/measureTime';
export { safeJsonParse, safeJsonStringify } from '@/platform/json';
