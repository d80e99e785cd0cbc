/** No push message has an effect yet. */
export async function initFirebaseMessaging(): Promise<void> {}
