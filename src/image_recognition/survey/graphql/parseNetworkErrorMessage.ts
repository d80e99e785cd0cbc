interface NetworkError {
  message?: string;
  /** The service's own errors, if it has answered. */
  errors?: readonly { message: string }[];
}

/** The text of a failed operation for a log line. */
export function parseNetworkErrorMessage(error?: NetworkError | null): string {
  if (!error) return 'Empty error';
  if (!('errors' in error)) return String(error.message);
  return error.errors?.map(({ message }) => message).join(' | ') || 'Empty error list';
}
