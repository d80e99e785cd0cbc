/** The stores of image recognition, by their public names. */
export * from '@/image_recognition/state/stores/clearZustandStore';
export * from '@/image_recognition/state/stores/createDefaultCameraSettings';
export * from '@/image_recognition/state/stores/createOrReturnSurveyUid';
export * from '@/image_recognition/state/stores/createSelectors';
export * from '@/image_recognition/state/stores/createStore';
export * from '@/image_recognition/state/stores/parseCaptureConfig';
export * from '@/image_recognition/state/stores/useBeaconManagerStore';
export * from '@/image_recognition/state/stores/useCameraPreviewStore';
export * from '@/image_recognition/state/stores/useCameraStore';
export * from '@/image_recognition/state/stores/useCaptureSettingsStore';
export * from '@/image_recognition/state/stores/useDeviceStore';
export * from '@/image_recognition/state/stores/useForegroundSyncStore';
export * from '@/image_recognition/state/stores/useModuleStore';
export * from '@/image_recognition/state/stores/usePhotoValidationStore';
export * from '@/image_recognition/state/stores/useSessionStore';
export * from '@/image_recognition/state/stores/useSurveyStore';
export * from '@/image_recognition/state/stores/useSyncStore';
