import { isAxiosError } from 'axios';
import { selloutInfo, type SelloutInfo } from '@/point_of_sale/selloutWidget/SelloutInfo';
import { BaseURL } from '@/services/BaseURL';
import { axiosInstance } from '@/services/rest/axiosInstance';

/** The shop's sell-out figures; null when the service has none. */
export async function getSelloutInfo({ posId }: { posId: number }): Promise<SelloutInfo | null> {
  try {
    const { data } = await axiosInstance.get<unknown>(
      `/point-of-sale/${encodeURIComponent(posId)}/information`,
      { baseURL: BaseURL.SELLOUT_PRAVINTH_BASE_URL },
    );
    // An answer without a body arrives as an empty text.
    return selloutInfo.parse(data || null) ?? null;
  } catch (error) {
    if (isAxiosError(error) && error.response?.status === 404) return null;
    throw error;
  }
}
