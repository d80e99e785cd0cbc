/** The hooks of the image-recognition screens, by their public names. */
export * from '@/image_recognition/hooks/useAppState';
export * from '@/image_recognition/hooks/useCameraIsActive';
export * from '@/image_recognition/hooks/useCloseRI';
export * from '@/image_recognition/hooks/useCloseScreen';
export * from '@/image_recognition/hooks/useIRFeatureToggles';
export * from '@/image_recognition/hooks/useIRNavigation';
export * from '@/image_recognition/hooks/useLayoutScale';
export * from '@/image_recognition/hooks/useNetworkManager';
export * from '@/image_recognition/hooks/useUserParams';
export * from '@/image_recognition/state/analytics/useIRAnalytics';
export { useFirebase } from '@/image_recognition/survey/cloud/useFirebase';
export { useFirebaseMessaging } from '@/image_recognition/survey/cloud/useFirebaseMessaging';
export * from '@/image_recognition/survey/prevalidation/validationHooks';
export * from '@/image_recognition/survey/prevalidation/useOnSurveyChangeSubscription';
export * from '@/image_recognition/validation/finish/useFinishSurvey';
