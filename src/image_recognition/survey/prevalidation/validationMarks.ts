/** What is running now, so that no screen starts it twice. A change doesn't draw screens again. */
export const validationMarks = {
  isSubscriptionRunning: false,
  isValidationRunning: false,
  isRefreshRunning: false,
};
