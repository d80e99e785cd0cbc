export const WhatsNewModalTestIds = {
  modal: 'whats-new-modal',
  closeButton: 'whats-new-close-button',
  actionButton: 'whats-new-action-button',
};
