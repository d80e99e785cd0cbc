export const DEFAULT_CONN_TIMEOUT = 120_000;
export const DEFAULT_UPLOAD_TIMEOUT = 120_000;
/** The number of attempts after the first one. */
export const DEFAULT_RETRY_COUNT = 3;
/** An upload that makes no progress for so long is reported. */
export const DEFAULT_INACTIVITY_TIMEOUT = 15_000;
