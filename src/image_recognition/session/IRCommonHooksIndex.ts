/** The hooks of the image-recognition screens, for other features only. */
export * from '@/image_recognition/session/hooks/useAppState';
export * from '@/image_recognition/session/hooks/useCameraIsActive';
export * from '@/image_recognition/session/hooks/useCloseRI';
export * from '@/image_recognition/session/hooks/useCloseScreen';
export * from '@/image_recognition/session/hooks/useIRFeatureToggles';
export * from '@/image_recognition/session/hooks/useIRNavigation';
export * from '@/image_recognition/session/hooks/useLayoutScale';
export * from '@/image_recognition/session/hooks/useNetworkManager';
export * from '@/image_recognition/session/hooks/useUserParams';
export * from '@/image_recognition/state/analytics/useIRAnalytics';
