import { requestModuleJob } from '@/image_recognition/survey/validation/requestModuleJob';

const operations = { requestPreProcess: requestModuleJob };

export const useRequestPreProcess = () => operations;
