import type { POSData } from '@/point_of_sale/home/state/POSData';
import type { PosRegistrationData } from '@/services/host/contract';

/** The host gives each field of the tenant's own as a record of one entry. */
export const parsePOSDataToDto = ({ customFields, ...data }: PosRegistrationData): POSData => ({
  ...data,
  customFields: (customFields ?? []).flatMap((field) =>
    Object.entries(field).map(([key, value]) => ({ key, value })),
  ),
});
