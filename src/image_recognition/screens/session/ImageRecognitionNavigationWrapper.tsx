import { useEffect, type ReactNode } from 'react';
import { BeaconProvider } from '@/image_recognition/components/beacons/BeaconProvider';
import { useAppState } from '@/image_recognition/hooks/useAppState';
import { useCloseRI } from '@/image_recognition/hooks/useCloseRI';
import { useNetworkManager } from '@/image_recognition/screens/session/useNetworkManager';
import { createIRTraceID } from '@/image_recognition/state/audit/createIRTraceID';

/** What lasts as long as the image-recognition screens are open, whichever of them shows. */
export function ImageRecognitionNavigationWrapper({ children }: { children: ReactNode }) {
  // They clean up in this order: the last one takes the trace id away, which the others write.
  useAppState();
  const { startListener } = useNetworkManager();
  useCloseRI();

  useEffect(() => {
    let isOpen = true;
    void createIRTraceID().then((traceId) => {
      if (isOpen) void startListener(traceId);
    });
    return () => {
      isOpen = false;
    };
  }, [startListener]);

  return <BeaconProvider>{children}</BeaconProvider>;
}
