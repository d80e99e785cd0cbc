import { PortalHost } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { useBeaconManager } from '@/image_recognition/components/beacons/useBeaconManager';

/** Holds the screens whose controls have beacons, and draws those above them. */
export function BeaconProvider({ children }: { children: ReactNode }) {
  useBeaconManager();
  return (
    <>
      {children}
      <PortalHost name="beacon" />
    </>
  );
}
