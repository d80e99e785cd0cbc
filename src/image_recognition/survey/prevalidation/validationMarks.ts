/** What runs now, for every screen that may start it. A screen reads them when it is drawn. */
export const validationMarks = {
  isSubscriptionRunning: false,
  isValidationRunning: false,
  isRefreshRunning: false,
};
