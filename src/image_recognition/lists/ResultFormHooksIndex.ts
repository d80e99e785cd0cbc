/** The state of the form with which a recognised product is corrected. */
export { useChangePresenceCheckbox } from '@/image_recognition/results/details/form/useChangePresenceCheckbox';
export { useDropdown } from '@/image_recognition/results/details/form/useDropdown';
export { useFormSubmit } from '@/image_recognition/results/details/form/useFormSubmit';
export { usePresenceField } from '@/image_recognition/results/details/form/usePresenceField';
export { useResultForm } from '@/image_recognition/results/details/form/useResultForm';
