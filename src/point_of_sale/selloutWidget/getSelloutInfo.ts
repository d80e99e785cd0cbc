import { ZodError } from 'zod';
import { selloutInfo, type SelloutInfo } from '@/point_of_sale/selloutWidget/SelloutInfo';
import { BaseURL } from '@/services/BaseURL';
import { auditUnreadable } from '@/services/rest/auditUnreadable';
import { axiosInstance } from '@/services/rest/axiosInstance';

/** The shop's sell-out figures; null when there are none or the request failed. */
export async function getSelloutInfo({ posId }: { posId: number }): Promise<SelloutInfo | null> {
  try {
    if (!posId) throw new Error('pdvId is required');
    const { data } = await axiosInstance.get<unknown>(
      `/point-of-sale/${encodeURIComponent(posId)}/information`,
      { baseURL: BaseURL.SELLOUT_PRAVINTH_BASE_URL },
    );
    return selloutInfo.parse(data) ?? null;
  } catch (error) {
    if (error instanceof ZodError) auditUnreadable("the shop's sell-out figures", error);
    return null;
  }
}
