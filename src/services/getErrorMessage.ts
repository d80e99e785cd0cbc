/** Anything can be thrown; logs want its text. */
export const getErrorMessage = (error: unknown): string =>
  error instanceof Error ? error.message : String(error);
