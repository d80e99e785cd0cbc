import { resolveUserParams } from '@/image_recognition/hooks/userParams/resolveUserParams';

const operations = { resolveUserParams };

export const useUserParams = () => operations;
