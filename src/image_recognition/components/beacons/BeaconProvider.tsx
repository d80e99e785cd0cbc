import { PortalHost } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { useBeaconManager } from '@/image_recognition/components/beacons/useBeaconManager';

/** Starts the beacons of the screens inside and draws their tooltips above those screens. */
export function BeaconProvider({ children }: { children: ReactNode }) {
  useBeaconManager();
  return (
    <>
      {children}
      <PortalHost name="beacon" />
    </>
  );
}
