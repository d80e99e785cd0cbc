type Value = string | number;

/** Makes a part of an identifier from a text that the host configures, such as "Sem estoque". */
const normalizeTestId = (text: string): string =>
  text
    .trim()
    .toLowerCase()
    .replace(/[\s_]+/g, '-');

export const CameraPreviewScreenTestIds = {
  fullscreenButton: 'camera-preview-fullscreen-button',
  footerRedoButton: 'camera-preview-footer-redo-button',
  footerConfirmButton: 'camera-preview-footer-confirm-button',
  emptyResultTryAgainButton: 'camera-preview-empty-result-try-again-button',
  confirmDialogBackdrop: 'camera-preview-confirm-dialog-backdrop',
  confirmDialogContainer: 'camera-preview-confirm-dialog-container',
  rootView: 'camera-preview-screen-root-view',
};

export const HomeScreenTestIds = {
  viewWrapper: 'home-screen-view-wrapper',
  header: 'home-screen-header',
  selectedSurvey: 'home-screen-selected-survey',
  sufficientModeCard: 'home-screen-sufficient-mode-card',
  insufficientModeCard: 'home-screen-insufficient-mode-card',
  horizontalModeCard: 'home-screen-horizontal-mode-card',
  scrollView: 'home-screen-scrollview',
};

export const ResultScreenTestIds = {
  cardItem: (value: Value) => `result-card-item-${value}`,
  formContainer: 'result-form-container',
  formField: (value: Value) => `result-form-${value}`,
  cardTab: (value: Value) => `result-card-tabs-${value}-tab`,
  stickyHeaderCloseButton: 'result-details-sticky-header-close-button',
  sortBottomSheetContent: 'sort-bottom-sheet-content',
  sortBottomSheetOption: (value: Value) => `sort-bottom-sheet-content-option-${value}`,
  presetBottomSheetContent: 'preset-bottom-sheet-content',
  presetBottomSheetOption: (value: Value) => `preset-bottom-sheet-content-option-${value}`,
};

export const CameraScreenTestIds = {
  headerContainer: 'camera-screen-header-container',
  closeButton: 'camera-screen-close-button',
  flashButton: 'camera-screen-flash-button',
  zoomSelectorContainer: 'camera-screen-zoom-selector-container',
  zoomOption: (value: Value) => `camera-screen-zoom-option-${value}`,
  footerContainer: 'camera-screen-footer-container',
  cameraModeScrollView: 'camera-screen-camera-mode-scrollview',
  cameraModeItem: (value: Value) => `camera-screen-camera-mode-${value}`,
  cameraButton: 'camera-button-main',
  freezerGuideContainer: 'freezer-guide-container',
  freezerOrientationDialogBackdrop: 'freezer-orientation-dialog-backdrop',
  freezerOrientationDialogContainer: 'freezer-orientation-dialog-container',
  freezerKeepTakingPhotoDialogBackdrop: 'freezer-keep-taking-photo-dialog-backdrop',
};

export const CameraScreenV2TestIds = {
  closeButton: 'camera-screen-v2-close-button',
  infoButton: 'camera-screen-v2-info-button',
  capturePhotoButton: 'camera-screen-v2-capture-photo-button',
  toolbarTrigger: 'camera-screen-v2-toolbar-trigger',
  toolbarClose: 'camera-screen-v2-toolbar-close',
  toolbarActions: 'camera-screen-v2-toolbar-actions',
  toolbarAction: (value: Value) => `camera-screen-v2-toolbar-action-${value}`,
  zoomSelector: 'camera-screen-v2-zoom-selector',
  zoomOption: (value: Value) => `camera-screen-v2-zoom-option-${value}`,
  protocolButton: (value: Value) => `camera-screen-v2-protocol-button-${value}`,
  instructionsTooltipClose: 'camera-screen-v2-instructions-tooltip-close',
  lastPhotoPreviewLeft: 'camera-screen-v2-last-photo-preview-left',
  lastPhotoPreviewUpper: 'camera-screen-v2-last-photo-preview-upper',
  protocolScrollView: 'camera-screen-v2-protocol-scrollview',
  keepTakingPhotoConfirmButton: 'camera-screen-v2-modal-keep-taking-photo-confirm-button',
  keepTakingPhotoCancelButton: 'camera-screen-v2-modal-keep-taking-photo-cancel-button',
  discardPhotoConfirmButton: 'camera-screen-v2-modal-discard-photo-confirm-button',
  discardPhotoCancelButton: 'camera-screen-v2-modal-discard-photo-cancel-button',
  thirdPhotoConfirmButton: 'camera-screen-v2-modal-third-photo-confirm-button',
  thirdPhotoCancelButton: 'camera-screen-v2-modal-third-photo-cancel-button',
};

export const ConfirmationDialogTestIds = {
  backdrop: 'confirmation-dialog-backdrop',
  container: 'confirmation-dialog-container',
  title: 'confirmation-dialog-title',
  description: 'confirmation-dialog-description',
  confirmButton: 'confirmation-dialog-confirm-button',
  cancelButton: 'confirmation-dialog-cancel-button',
};

export const DiscardChangesDialogTestIds = {
  backdrop: 'discard-changes-dialog-backdrop',
  container: 'discard-changes-dialog-container',
  title: 'discard-changes-dialog-title',
  description: 'discard-changes-dialog-description',
  keepButton: 'discard-changes-dialog-keep-button',
  discardButton: 'discard-changes-dialog-discard-button',
};

export const DualActionErrorTestIds = {
  container: 'dual-action-error-container',
  title: 'dual-action-error-title',
  description: 'dual-action-error-description',
  abortButton: 'dual-action-error-abort-button',
  retryButton: 'dual-action-error-retry-button',
};

export const FreezerKeepTakingPhotoDialogTestIds = {
  yesButton: 'camera-screen-freezer-keep-taking-photo-yes-button',
  noButton: 'freezer-keep-taking-photo-no-button',
};

export const PhotoValidationScreenTestIds = {
  photoCardMenuButton: (value: Value) => `photo-card-menu-button-${value}`,
  photoCardMenuRefreshButton: (value: Value) => `photo-card-menu-refresh-button-${value}`,
  photoCardMenuEditButton: (value: Value) => `photo-card-menu-edit-button-${value}`,
  photoCardMenuDeleteButton: (value: Value) => `photo-card-menu-delete-button-${value}`,
  photoCardMenuModal: (value: Value) => `photo-card-menu-modal-${value}`,
  bottomSheetNoConnectionSendButton: 'bottom-sheet-no-connection-send-button',
  bottomSheetNoConnectionBackButton: 'bottom-sheet-no-connection-back-button',
  bottomSheetShelfAlertBackButton: 'bottom-sheet-shelf-alert-back-button',
  bottomSheetConfirmSendButton: 'bottom-sheet-confirm-send-button',
  bottomSheetConfirmCameraButton: 'bottom-sheet-confirm-camera-button',
  bottomSheetAlertBackButton: 'bottom-sheet-alert-back-button',
  bottomSheetAlertSendButton: 'bottom-sheet-alert-send-button',
  navigationHeader: 'photo-validation-navigation-header',
  faqButton: 'photo-validation-faq-button',
  photoCard: (value: Value) => `photo-validation-photo-card-${value}`,
  refreshButton: 'photo-validation-refresh-button',
  takeMorePhotosButton: 'photo-validation-take-more-photos',
  sendSurveyButton: 'photo-validation-send-survey',
  photoCardBaseCardButton: (value: Value, second: Value) =>
    `photo-card-base-card-button-${value}-${second}`,
};

export const PhotoValidationScreenV2TestIds = {
  navigationHeader: 'photo-validation-v2-navigation-header',
  backButton: 'photo-validation-v2-back-button',
  refreshButton: 'photo-validation-v2-refresh-button',
  faqButton: 'photo-validation-v2-faq-button',
  modulesToolbar: 'photo-validation-v2-modules-toolbar',
  modulesToolbarEditButton: 'photo-validation-v2-modules-toolbar-edit-button',
  modulesToolbarDeleteButton: 'photo-validation-v2-modules-toolbar-delete-button',
  modulesToolbarInfoPanel: 'photo-validation-v2-modules-toolbar-info-panel',
  modulesGrid: 'photo-validation-v2-modules-grid',
  modulesGridCard: (value: Value) => `photo-validation-v2-modules-grid-card-${value}`,
  modulesGridCardActions: (value: Value) =>
    `photo-validation-v2-modules-grid-card-actions-${value}`,
  modulesGridCardLoading: (value: Value) =>
    `photo-validation-v2-modules-grid-card-loading-${value}`,
  modulesGridCardLoadingActions: (value: Value) =>
    `photo-validation-v2-modules-grid-card-loading-actions-${value}`,
  modulesGridCardLoadingProgressBar: (value: Value) =>
    `photo-validation-v2-modules-grid-card-loading-progress-bar-${value}`,
  modulesGridCardUploadError: (value: Value) =>
    `photo-validation-v2-modules-grid-card-upload-error-${value}`,
  modulesGridCardUploadErrorRefresh: (value: Value) =>
    `photo-validation-v2-modules-grid-card-upload-error-refresh-${value}`,
  modulesGridCardUploadErrorDelete: (value: Value) =>
    `photo-validation-v2-modules-grid-card-upload-error-delete-${value}`,
  modulesGridCardEmpty: 'photo-validation-v2-modules-grid-card-empty',
  modulesGridCardEditMode: (value: Value) =>
    `photo-validation-v2-modules-grid-card-edit-mode-${value}`,
  modulesGridCardEditModeCheckbox: (value: Value) =>
    `photo-validation-v2-modules-grid-card-edit-mode-checkbox-${value}`,
  modulesGridCardPhotoSingle: 'photo-validation-v2-modules-grid-card-photo-single',
  moduleActionsButton: (value: Value) => `photo-validation-v2-module-actions-button-${value}`,
  moduleActionsMenu: (value: Value) => `photo-validation-v2-module-actions-menu-${value}`,
  moduleActionsRefreshButton: (value: Value) =>
    `photo-validation-v2-module-actions-refresh-button-${value}`,
  moduleActionsRecaptureButton: (value: Value) =>
    `photo-validation-v2-module-actions-recapture-button-${value}`,
  moduleActionsDeleteButton: (value: Value) =>
    `photo-validation-v2-module-actions-delete-button-${value}`,
  footer: 'photo-validation-v2-footer',
  footerTakePhotoButton: 'photo-validation-v2-footer-take-photo-button',
  footerSendButton: 'photo-validation-v2-footer-send-button',
  footerCancelButton: 'photo-validation-v2-footer-cancel-button',
  footerSaveButton: 'photo-validation-v2-footer-save-button',
};

export const ModulesSummaryBarTestIds = {
  container: 'modules-summary-bar-container',
  expandButton: 'modules-summary-bar-expand-button',
  alertList: 'modules-summary-bar-alert-list',
  statusChip: (value: Value) => `modules-summary-bar-status-chip-${value}`,
  alertCard: (value: Value) => `modules-summary-bar-alert-card-${value}`,
  alertCardViewPhotoButton: (value: Value) => `modules-summary-bar-alert-card-view-photo-${value}`,
  alertCardRecaptureButton: (value: Value) => `modules-summary-bar-alert-card-recapture-${value}`,
};

export const OnboardingScreenTestIds = {
  carousel: 'onboarding-carousel',
  paginationBackArrow: 'onboarding-pagination-back-arrow',
  paginationForwardArrow: 'onboarding-pagination-forward-arrow',
  paginationDotsList: 'onboarding-pagination-dots-list',
  cancelButton: 'onboarding-screen-cancel-button',
  skipButton: 'onboarding-screen-skip-button',
  carouselWrapper: 'onboarding-screen-carousel-wrapper',
  paginationDot: 'pagination-dot',
};

export const PhotoPreviewerTestIds = {
  imageItemFastImage: (value: Value) => `image-item-fast-image-${value}`,
  onePhotoLayoutImage: 'one-photo-layout-image',
  threePhotoLayoutContainer: 'three-photo-layout-container',
  twoPhotoLayoutContainer: 'two-photo-layout-container',
  photoNumberLabelContainer: (value: Value) => `photo-number-label-container-${value}`,
  layoutWrapper: 'photo-previewer-layout',
};

export const FaqScreenTestIds = {
  header: 'faq-screen-header',
  questionsList: 'faq-screen-questions-list',
  downloadPdfButton: 'faq-screen-download-pdf-button',
  collapsableCardHeader: 'faq-collapsable-card-header',
};

export const SafeInputTestIds = {
  input: 'safe-text-input',
};

export const RIWhatsNewModalTestIds = {
  content: 'ri-whatsnew-modal-content',
  title: 'ri-whatsnew-modal-title',
  description: 'ri-whatsnew-modal-description',
};

export const CameraContainersTestIds = {
  cameraButton: 'camera-button-main',
  cameraModeOption: (value: Value) => `camera-mode-selector-option-${value}`,
  closeCameraButton: 'close-camera-button-main',
  flashCameraButton: 'flash-camera-button-main',
};

export const PresenceOptionTestIds = {
  radioButton: (value: string) =>
    `result-details-shelf-status-radio-button-${normalizeTestId(value)}`,
};

export const PresenceListFormOptionTestIds = {
  radioButton: (value: string) => `result-list-presence-radio-button-${normalizeTestId(value)}`,
};

export const PriceTagPresenceTestIds = {
  radioButtonNo: 'result-details-price-tag-radio-button-no',
  radioButtonYes: 'result-details-price-tag-radio-button-yes',
};

export const BeaconsTestIds = {
  tooltip: (value: Value) => `beacon-tooltip-${value}`,
};

export const CameraTutorialModalTestIds = {
  mediaContainer: 'camera-tutorial-media-container',
};

export const ProductCardlabelTestIds = {
  title: (value: Value) => `product-card-label-title-${value}`,
  container: (value: Value) => `product-card-label-container-${value}`,
};

export const ModuleViewScreenTestIds = {
  moduleImageViewerContainer: 'module-image-viewer-container',
  moduleBottomSheetContainer: 'module-bottom-sheet-container',
  modulePreview: 'module-preview',
  moduleImageTapArea: 'module-image-tap-area',
  moduleNavigationCloseButton: 'module-navigation-close-button',
  moduleNavigationPrevButton: 'module-navigation-prev-button',
  moduleNavigationNextButton: 'module-navigation-next-button',
  rootView: 'module-view-screen-root-view',
};

export const ModuleMetadataBarTestIds = {
  container: 'module-metadata-bar-container',
  moduleType: 'module-metadata-bar-module-type',
  moduleIndex: 'module-metadata-bar-module-index',
  capturedAt: 'module-metadata-bar-captured-at',
};

export const ModuleValidationStatusTestIds = {
  container: 'module-validation-status-container',
};

export const ModuleBottomSheetFooterTestIds = {
  container: 'module-bottom-sheet-footer-container',
  deleteButton: 'module-bottom-sheet-footer-delete-button',
  recaptureButton: 'module-bottom-sheet-footer-recapture-button',
};

export const ModuleDeleteBottomSheetTestIds = {
  container: 'module-delete-bottom-sheet-container',
  cancelButton: 'module-delete-bottom-sheet-cancel-button',
  confirmButton: 'module-delete-bottom-sheet-confirm-button',
};

export const ButtonTestIds = {
  primaryButton: 'primary-button',
  primaryButtonText: 'primary-button-text',
  dangerButton: 'danger-button',
  dangerButtonText: 'danger-button-text',
  infoButton: 'info-button',
  infoButtonText: 'info-button-text',
  dangerOutlineButton: 'danger-outline-button',
  dangerOutlineButtonText: 'danger-outline-button-text',
  secondaryButton: 'secondary-button',
  secondaryButtonText: 'secondary-button-text',
};

export const DeletionConfirmationBottomSheetTestIds = {
  container: 'deletion-confirmation-bottom-sheet-container',
  cancelButton: 'deletion-confirmation-bottom-sheet-cancel-button',
  confirmButton: 'deletion-confirmation-bottom-sheet-confirm-button',
};

export const FreezerToolbarTestIds = {
  editButton: 'photo-validation-v2-freezer-toolbar-edit-button',
  deleteButton: 'photo-validation-v2-freezer-toolbar-delete-button',
  toolbar: 'photo-validation-v2-freezer-toolbar',
  modulesToolbarInfoPanel: 'photo-validation-v2-freezer-toolbar-info-panel',
};

export const FreezerDisplayListTestIds = {
  list: 'freezer-display-list',
  listCard: (value: Value) => `freezer-display-list-card-${value}`,
  listCardEditMode: (value: Value) => `freezer-display-list-card-edit-mode-${value}`,
  listCardSelectButton: (value: Value) => `freezer-display-list-card-select-button-${value}`,
  listCardThumbnail: (value: Value) => `freezer-display-list-card-thumbnail-${value}`,
  listCardPhotoCount: (value: Value) => `freezer-display-list-card-photo-count-${value}`,
  listCardDisplayNumber: (value: Value) => `freezer-display-list-card-display-number-${value}`,
  listCardGeneralStatus: (value: Value) => `freezer-display-list-card-general-status-${value}`,
  listFooter: 'freezer-display-list-footer',
  listFooterEmptyView: 'freezer-display-list-footer-empty-view',
};

export const FreezerDisplayBottomSheetTestIds = {
  container: 'freezer-display-bottom-sheet-container',
  backButton: 'freezer-display-bottom-sheet-back-button',
  toolbarSlot: 'freezer-display-bottom-sheet-toolbar-slot',
  toolbarEditButton: 'freezer-display-bottom-sheet-toolbar-edit-button',
  toolbarDeleteButton: 'freezer-display-bottom-sheet-toolbar-delete-button',
  infoPanel: 'freezer-display-bottom-sheet-info-panel',
  gridSlot: 'freezer-display-bottom-sheet-grid-slot',
};

export const FreezerDisplayGridTestIds = {
  footer: 'freezer-display-grid-footer',
  card: (value: Value) => `freezer-display-grid-card-${value}`,
  cardActions: (value: Value) => `freezer-display-grid-card-actions-${value}`,
  cardActionsMenu: (value: Value) => `freezer-display-grid-card-actions-menu-${value}`,
  cardLoading: (value: Value) => `freezer-display-grid-card-loading-${value}`,
  cardLoadingActions: (value: Value) => `freezer-display-grid-card-loading-actions-${value}`,
  cardLoadingProgressBar: (value: Value) =>
    `freezer-display-grid-card-loading-progress-bar-${value}`,
  cardUploadError: (value: Value) => `freezer-display-grid-card-upload-error-${value}`,
  cardUploadErrorRefresh: (value: Value) =>
    `freezer-display-grid-card-upload-error-refresh-${value}`,
  cardUploadErrorDelete: (value: Value) => `freezer-display-grid-card-upload-error-delete-${value}`,
  cardEditMode: (value: Value) => `freezer-display-grid-card-edit-mode-${value}`,
  container: 'freezer-display-container',
  cardActionsRefreshButton: (value: Value) => `freezer-display-grid-card-actions-refresh-${value}`,
  cardActionsRecaptureButton: (value: Value) =>
    `freezer-display-grid-card-actions-recapture-${value}`,
  cardActionsDeleteButton: (value: Value) => `freezer-display-grid-card-actions-delete-${value}`,
};
