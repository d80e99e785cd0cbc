/** The store refuses a record because of its values; any other error is a failure of the store. */
export class InvalidRecordError extends Error {}
