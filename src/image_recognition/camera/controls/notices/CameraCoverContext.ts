import { createContext } from 'react';

/** A window that explains the camera lies over it: whoever waits for the promoter waits on. */
export const CameraCoverContext = createContext(false);
