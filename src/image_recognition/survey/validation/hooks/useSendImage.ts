import { sendModulePhoto } from '@/image_recognition/survey/validation/sendModulePhoto';

export const useSendImage = () => sendModulePhoto;
