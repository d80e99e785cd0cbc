import { createContext, useContext } from 'react';

/** Closes the alert sheet and then does what the user chose in it. */
export const LeaveAlertSheet = createContext<(act: () => void) => void>((act) => act());

export const useLeaveAlertSheet = () => useContext(LeaveAlertSheet);
