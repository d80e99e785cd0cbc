import { createContext } from 'react';

/**
 * Whether another screen or window covers the camera. Hints for the promoter wait until it is gone.
 */
export const CameraCoverContext = createContext(false);
