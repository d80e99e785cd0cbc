/** For the performance screens. */
export { parseFromFirestoreResponseToDashData } from '@/image_recognition/survey/cloud/dashboard/parseFromFirestoreResponseToDashData';
export { parseLabelToResourceString } from '@/image_recognition/survey/cloud/dashboard/parseLabelToResourceString';
