let outages = 0;

/** A service gave no answer, or said that it can't work now: that tells nothing about the request. */
export function noteOutage(): void {
  outages++;
}

/** How many there were: a longer work can tell whether one happened meanwhile. */
export const countOutages = (): number => outages;

/** 401: the account has to log in anew; 429: too many requests at once. */
export const isOutageStatus = (status: number): boolean =>
  status >= 500 || status === 401 || status === 429;
