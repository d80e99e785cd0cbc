import { useEffect, useRef } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useFieldAccessibilityRules } from '@/image_recognition/results/config/useFieldAccessibilityRules';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';

/** Answers the question about the price tag whenever the promoter enters or removes a price. */
export function usePriceTagPresence() {
  const { setValue } = useFormContext<ResultFormValues>();
  const prices = useWatch<ResultFormValues, 'prices'>({ name: 'prices' });
  const { canEditField } = useFieldAccessibilityRules();
  const isPriceSet = prices.some(({ item }) => Number(item) > 0);
  const canEditPrice = canEditField('prices');
  const canEditBoth = canEditPrice && canEditField('priceTagged');

  const lastIsPriceSet = useRef(isPriceSet);
  useEffect(() => {
    // The recognised answer stays until the promoter changes a price.
    if (isPriceSet === lastIsPriceSet.current) return;
    lastIsPriceSet.current = isPriceSet;
    if (canEditBoth) setValue('priceTagged', isPriceSet, { shouldDirty: true });
  }, [isPriceSet, canEditBoth, setValue]);

  return { isPriceSet, canEditPrice };
}
