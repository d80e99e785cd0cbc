import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { posFilterFields } from '@/point_of_sale/listing/filter/posFilterFields';
import { usePOSListingFilter } from '@/point_of_sale/listing/filter/usePOSListingFilter';
import { FilterGroup } from '@/ui/filter/FilterGroup';

type FilterFieldProps = Pick<(typeof posFilterFields)[number], 'field' | 'title'>;

/** One filter with its list of options. */
export function FilterField({ field: name, title }: FilterFieldProps) {
  const { t } = useTranslation();
  const { control } = usePOSListingFilter();
  const { field } = useController({ control, name });
  return <FilterGroup title={t(title)} data={field.value} onChange={field.onChange} />;
}
