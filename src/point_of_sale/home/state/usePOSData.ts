import { useCallback } from 'react';
import { mapPosDetailsEntityToPOSData } from '@/point_of_sale/home/state/mapPosDetailsEntityToPOSData';
import { parsePOSDataToDto } from '@/point_of_sale/home/state/parsePOSDataToDto';
import type { POSData } from '@/point_of_sale/home/state/POSData';
import { readPosDetails } from '@/point_of_sale/home/state/readPosDetails';
import { useHostAnswer } from '@/point_of_sale/home/state/useHostAnswer';
import { PosDetails } from '@/services/host/PosDetails';

const UNKNOWN: POSData = {};

/** What is registered of the shop, as the host says it, or else as the last sync did. */
export function usePOSData(posId: number): POSData {
  const ask = useCallback(async () => {
    try {
      return parsePOSDataToDto(await PosDetails.getData(posId));
    } catch {
      const shop = await readPosDetails(posId);
      return shop && mapPosDetailsEntityToPOSData(shop);
    }
  }, [posId]);
  return useHostAnswer(ask, posId).answer ?? UNKNOWN;
}
