import { isIOS } from '@/platform/os';

const SCHEME = 'file://';

/** The plain path of a photo's address. */
export const getPhotoPath = (address?: string | null): string =>
  address?.startsWith(SCHEME) ? address.slice(SCHEME.length) : (address ?? '');

/** The address of a plain path. */
export const getPhotoURI = (path?: string | null): string =>
  !path || path.startsWith(SCHEME) ? (path ?? '') : SCHEME + path;

export const getFolderPath = (path: string): string =>
  path.slice(0, Math.max(0, path.lastIndexOf('/')));

export const getFileName = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

export const hasHttpProtocol = (path: string): boolean => /https?:\/\//.test(path);

/** The form in which image views and transforms take a photo. */
export const formatFilePhotoPath = (path: string): string =>
  hasHttpProtocol(path) || isIOS() ? path : getPhotoURI(path);

export const formatFilePhotoPathList = (paths: string[]): string[] =>
  paths.map(formatFilePhotoPath);
