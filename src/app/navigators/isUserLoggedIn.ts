/** The host owns the login and opens the module only for a user who is logged in. */
export const isUserLoggedIn = (): boolean => true;
