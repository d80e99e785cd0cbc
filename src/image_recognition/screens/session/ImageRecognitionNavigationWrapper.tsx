import { useEffect, type ReactNode } from 'react';
import { BeaconProvider } from '@/image_recognition/components/beacons/BeaconProvider';
import { useAppState } from '@/image_recognition/hooks/useAppState';
import { useCloseRI } from '@/image_recognition/hooks/useCloseRI';
import { createIRTraceID } from '@/image_recognition/state/audit/createIRTraceID';

/** What lasts as long as the image-recognition screens are open, whichever of them shows. */
export function ImageRecognitionNavigationWrapper({ children }: { children: ReactNode }) {
  useAppState();
  useCloseRI();

  useEffect(() => {
    void createIRTraceID();
  }, []);

  return <BeaconProvider>{children}</BeaconProvider>;
}
