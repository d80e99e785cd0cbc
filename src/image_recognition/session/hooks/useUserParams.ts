import { resolveUserParams } from '@/image_recognition/session/userParams/resolveUserParams';

const operations = { resolveUserParams };

export const useUserParams = () => operations;
