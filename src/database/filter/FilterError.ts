/** A filter text that can't be read; positions count from 0. */
export class FilterError extends Error {
  constructor(
    readonly position: number,
    problem: string,
  ) {
    super(`Filter, position ${position}: ${problem}`);
    this.name = 'FilterError';
  }
}
