import { createContext } from 'react';

/** Tells the host screen that this many more sheets are open above its page. */
export const OpenSheetsContext = createContext<(change: number) => void>(() => {});
