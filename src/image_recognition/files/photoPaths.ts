import { isIOS } from '@/platform/os';

const SCHEME = 'file://';

/** The photo's path without `file://`. */
export const getPhotoPath = (address?: string | null): string =>
  address?.startsWith(SCHEME) ? address.slice(SCHEME.length) : (address ?? '');

/** The photo's path with `file://`. */
export const getPhotoURI = (path?: string | null): string =>
  !path || path.startsWith(SCHEME) ? (path ?? '') : SCHEME + path;

export const getFolderPath = (path: string): string =>
  path.slice(0, Math.max(0, path.lastIndexOf('/')));

export const getFileName = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

export const hasHttpProtocol = (path: string): boolean => /https?:\/\//.test(path);

/** The form in which this system's image views and image functions take a photo. */
export const formatFilePhotoPath = (path: string): string =>
  hasHttpProtocol(path) || isIOS() ? path : getPhotoURI(path);

export const formatFilePhotoPathList = (paths: string[]): string[] =>
  paths.map(formatFilePhotoPath);
