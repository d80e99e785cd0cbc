export const TutorialModalTestIds = {
  modal: 'tutorial-modal',
  stepIndicator: 'tutorial-modal-step-indicator',
  stepResource: 'tutorial-modal-step-resource',
  stepTitle: 'tutorial-modal-step-title',
  stepDescription: 'tutorial-modal-step-description',
  primaryButton: 'tutorial-modal-primary-button',
  secondaryButton: 'tutorial-modal-secondary-button',
};
