/** The step-by-step tutorial, by its public names. */
export { TutorialModal } from '@/image_recognition/camera/tutorial/TutorialModal';
export { useTutorialSeen } from '@/image_recognition/camera/tutorial/useTutorialModal';
