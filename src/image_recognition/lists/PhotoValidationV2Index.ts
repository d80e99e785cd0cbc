/** The components of the second-generation photo validation, by their public names. */
export * from '@/image_recognition/validation/v2/Footer';
export * from '@/image_recognition/validation/v2/grid/ModulesGrid';
export * from '@/image_recognition/validation/v2/header/BackButton';
export * from '@/image_recognition/validation/v2/header/HeaderRight';
export * from '@/image_recognition/validation/v2/summary/AlertCard';
export * from '@/image_recognition/validation/v2/summary/chips';
export * from '@/image_recognition/validation/v2/summary/ModulesSummaryBar';
export * from '@/image_recognition/validation/v2/summary/StatusChip';
export * from '@/image_recognition/validation/v2/SurveyInfoBar';
export * from '@/image_recognition/validation/v2/toolbar/FreezerToolbar';
export * from '@/image_recognition/validation/v2/toolbar/InfoPanel';
export * from '@/image_recognition/validation/v2/toolbar/ModulesToolbar';
export * from '@/image_recognition/validation/v2/toolbar/toolbarButtons';
