import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import type { MixProductDetail } from '@/sellout/api/selloutRecords';
import { DetailCard } from '@/sellout/detail/DetailCard';
import { LabelValueList } from '@/sellout/detail/LabelValueList';

const rows = [
  [Resources.SELLOUT_PRODUCT_SCREEN_EXTERNAL_CODE, 'externCode'],
  [Resources.SELLOUT_PRODUCT_SCREEN_EXTERNAL_DESC, 'externName'],
  [Resources.SELLOUT_PRODUCT_SCREEN_EXTERNAL_EAN, 'externEan'],
  [Resources.SELLOUT_PRODUCT_SCREEN_INTERNAL_CODE, 'internCode'],
  [Resources.SELLOUT_PRODUCT_SCREEN_INTERNAL_DESC, 'internName'],
  [Resources.SELLOUT_PRODUCT_SCREEN_INTERNAL_EAN, 'internEan'],
  [Resources.SELLOUT_PRODUCT_SCREEN_BRAND, 'brand'],
  [Resources.SELLOUT_PRODUCT_SCREEN_CATEGORY, 'category'],
  [Resources.SELLOUT_PRODUCT_SCREEN_SUPERCATEGORY, 'superCategory'],
] as const;

/** A product's codes and names, in the shop's register and in the manufacturer's. */
export function ProductInfoCard({ data }: { data: MixProductDetail }) {
  const { t } = useTranslation();
  return (
    <DetailCard label={t(Resources.SELLOUT_PRODUCT_SCREEN_INFO)}>
      <LabelValueList data={rows.map(([key, field]) => ({ label: t(key), value: data[field] }))} />
    </DetailCard>
  );
}
