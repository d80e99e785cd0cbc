type Guard = () => void;

const letPass: Guard = () => {};
let guard = letPass;

/**
 * For tests of a phone that fails or dies: the guard is called before the browser's database stores
 * a transaction. When it throws, nothing of that transaction is stored.
 */
export function guardDatabaseWrites(newGuard: Guard = letPass): void {
  guard = newGuard;
}

export const beforeDatabaseWrite = (): void => guard();
