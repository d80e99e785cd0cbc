import { type PropsWithChildren, useMemo } from 'react';
import { useForm } from 'react-hook-form';
import {
  POSListingHomeContext,
  type PosListingHomeForm,
} from '@/point_of_sale/listing/home/POSListingHomeContext';
import { usePosListingParams } from '@/point_of_sale/listing/usePosListingParams';

export function PosListingHomeProvider({ children }: PropsWithChildren) {
  const orderBy = usePosListingParams()?.orderBy ?? '';
  // `values` instead of `defaultValues`: the order changes when the filter screen returns another.
  const { control, getValues, setValue } = useForm<PosListingHomeForm>({
    values: { order: orderBy },
  });
  const form = useMemo(() => ({ control, getValues, setValue }), [control, getValues, setValue]);
  return <POSListingHomeContext value={form}>{children}</POSListingHomeContext>;
}
