export interface FileChange {
  operation: 'write' | 'move' | 'remove' | 'createFolder';
  /** The path of the file or folder that is about to be written or removed. */
  path: string;
}

type Guard = (change: FileChange) => void | Promise<void>;

const letPass: Guard = () => {};
let guard = letPass;

/**
 * For tests of a phone that fails or dies: the guard is called before each single change that the
 * browser's files go through. When it throws, that operation fails and changes nothing; when its
 * promise never ends, nothing is read or written any more until the module is loaded anew.
 */
export function guardFileChanges(newGuard: Guard = letPass): void {
  guard = newGuard;
}

export const beforeFileChange = async (change: FileChange): Promise<void> => guard(change);
