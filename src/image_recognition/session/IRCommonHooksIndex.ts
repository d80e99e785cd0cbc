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
export { useFirebase } from '@/image_recognition/survey/cloud/useFirebase';
export { useFirebaseMessaging } from '@/image_recognition/survey/cloud/useFirebaseMessaging';
export * from '@/image_recognition/survey/validation/hooks/useGetPreProcessResult';
export * from '@/image_recognition/survey/validation/hooks/useOnSurveyChangeSubscription';
export * from '@/image_recognition/survey/validation/hooks/useQueryGetSurveyProcessResult';
export * from '@/image_recognition/survey/validation/hooks/useRequestPreProcess';
export * from '@/image_recognition/survey/validation/hooks/useSendImage';
export * from '@/image_recognition/survey/validation/hooks/useValidateSurvey';
