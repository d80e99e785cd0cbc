/** The components of the photo validation, by their public names. */
export * from '@/image_recognition/validation/alerts/BTSAlertCard';
export { HighlightedMessage as ExpectedShelfAlertMessage } from '@/image_recognition/validation/alerts/HighlightedMessage';
export * from '@/image_recognition/validation/alerts/ModuleAlert';
export * from '@/image_recognition/validation/banner/banners';
export * from '@/image_recognition/validation/banner/BannerView';
export * from '@/image_recognition/validation/card/PhotoCard';
export * from '@/image_recognition/validation/carousel/PhotosCarousel';
export * from '@/image_recognition/validation/expectedShelf/ExpectedShelfAlertBTS';
export * from '@/image_recognition/validation/screen/Footer';
export * from '@/image_recognition/validation/screen/Header';
export * from '@/image_recognition/validation/screen/header/RefreshButton';
export * from '@/image_recognition/validation/sheet/BottomSheetModalView';
export * from '@/image_recognition/validation/sheet/views/AlertsBTSView';
export * from '@/image_recognition/validation/sheet/views/ConfirmSubmissionBTSView';
export * from '@/image_recognition/validation/sheet/views/NoConnectionSubmissionBTSView';
export * from '@/image_recognition/validation/sheet/views/SingleAlertBTSViews';
