import {
  mixProductDetail,
  type MixProductDetail,
  type MixProduct,
  mixProducts,
  mixProductsConfig,
  type MixProductsConfig,
  type PosSurveyAlert,
  posSurveyAlerts,
  type SelloutId,
} from '@/sellout/api/selloutRecords';
import { BaseURL } from '@/services/BaseURL';
import { Logger } from '@/services/host/hostModules';
import { axiosInstance } from '@/services/rest/axiosInstance';

interface PosRequest {
  posId?: SelloutId | null;
}

/**
 * Stands for a failed request. Compare with `===`: a shop without products has another empty list.
 */
export const UNKNOWN_PRODUCTS: MixProduct[] = [];

/** Stands for a failed request, whereas null says that the service knows nothing of the product. */
export const UNKNOWN_PRODUCT: MixProductDetail = mixProductDetail.parse({});

const report = (message: string) => Logger.audit(`[RN] ${message}`, 'MIX_PRODUCTS_SMART_TASKS');

/** Null for an answer without a body, which the HTTP client hands over as an empty text. */
async function get(baseURL: string, ...segments: SelloutId[]): Promise<unknown> {
  const path = `/${segments.map(encodeURIComponent).join('/')}`;
  return (await axiosInstance.get(path, { baseURL })).data || null;
}

function requireId(id: SelloutId | null | undefined, name: string): SelloutId {
  if (!id) throw new Error(`${name} is required`);
  return id;
}

export async function getMixProductsOverview({ posId }: PosRequest): Promise<MixProduct[]> {
  try {
    const id = requireId(posId, 'pdvId');
    const base = BaseURL.SELLOUT_PRAVINTH_BASE_URL;
    return mixProducts.parse(await get(base, 'mix', 'point-of-sale', id, 'product', 'overview'));
  } catch {
    report('error fetch mix-products /overview');
    return UNKNOWN_PRODUCTS;
  }
}

/** For a product that it doesn't know, the service may send a record without any value. */
const hasContent = (product: MixProductDetail) => Object.values(product).flat().some(Boolean);

export async function getMixProductDetail({
  mixId,
}: {
  mixId?: SelloutId;
}): Promise<MixProductDetail | null> {
  try {
    const id = requireId(mixId, 'mixId');
    const answer = await get(BaseURL.SELLOUT_PRAVINTH_BASE_URL, 'mix', id, 'product', 'detail');
    const product = mixProductDetail.nullable().parse(answer);
    return product && hasContent(product) ? product : null;
  } catch (error) {
    report(`error fetch mix-products /product/detail ${error}`);
    return UNKNOWN_PRODUCT;
  }
}

/** The configuration is the same for all shops, but it is only requested once a shop is known. */
export async function getMixProductsConfig({
  posId,
}: PosRequest): Promise<MixProductsConfig | null> {
  try {
    requireId(posId, 'pdvId');
    const answer = await get(BaseURL.SELLOUT_PRAVINTH_BASE_URL, 'config');
    return mixProductsConfig.nullable().parse(answer);
  } catch (error) {
    report(`error fetch mix-products; ${error}`);
    return null;
  }
}

export async function getPosSurveyAlerts({ posId }: PosRequest): Promise<PosSurveyAlert[] | null> {
  if (!posId) return null;
  try {
    const answer = await get(BaseURL.SELLOUT_BASE_URL, 'point-of-sale', posId, 'survey');
    return posSurveyAlerts.parse(answer);
  } catch (error) {
    report(`error fetch survey alerts; ${error}`);
    return null;
  }
}
