/** The data of the promoter's photo performance, by its public names. */
export { parseFromFirestoreResponseToDashData } from '@/image_recognition/survey/cloud/dashboard/parseFromFirestoreResponseToDashData';
export { parseLabelToResourceString } from '@/image_recognition/survey/cloud/dashboard/parseLabelToResourceString';
