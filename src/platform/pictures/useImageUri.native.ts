export const useImageUri = (uri: string): string | undefined => uri;
