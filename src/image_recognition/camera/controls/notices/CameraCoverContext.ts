import { createContext } from 'react';

/** Another screen or a window lies over the camera: what waits for the promoter waits on. */
export const CameraCoverContext = createContext(false);
