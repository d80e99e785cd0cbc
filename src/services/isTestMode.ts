/** A build for tests; true lets the REST client show the state of its token refresh. */
export const isTestMode: boolean = process.env.EXPO_PUBLIC_MIRVO_TEST === 'true';
