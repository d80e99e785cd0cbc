import { getDashData } from '@/image_recognition/survey/cloud/dashboard/getDashData';
import { getUserParams } from '@/image_recognition/survey/cloud/getUserParams';
import { setFirebaseUserAccess } from '@/image_recognition/survey/cloud/setFirebaseUserAccess';

const operations = { getUserParams, getDashData, setFirebaseUserAccess };

export const useFirebase = () => operations;
