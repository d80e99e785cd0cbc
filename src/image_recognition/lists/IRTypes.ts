/** The enumerations and records of image recognition, by their public names. */
export * from '@/image_recognition/state/enums/results';
export * from '@/image_recognition/state/enums/camera';
export * from '@/image_recognition/state/enums/session';
export * from '@/image_recognition/state/enums/modules';
export * from '@/image_recognition/state/records/CapturedModule';
export * from '@/image_recognition/state/records/CaptureSettings';
export * from '@/image_recognition/state/records/IRConfigs';
export * from '@/image_recognition/state/records/IRParams';
export * from '@/image_recognition/state/records/mapResultFormFieldsToEditField';
export * from '@/image_recognition/state/records/parseUserParamsEntityToParams';
export * from '@/image_recognition/state/records/SurveyPk';
export * from '@/image_recognition/state/records/UserParams';
