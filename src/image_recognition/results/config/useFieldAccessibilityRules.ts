import { useMemo } from 'react';
import { ResultScreenType, type ResultFormFields } from '@/image_recognition/state/enums/results';
import { mapResultFormFieldsToEditField } from '@/image_recognition/state/records/mapResultFormFieldsToEditField';
import { canEditField } from '@/image_recognition/state/results/canEditField';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';

/** Tells which fields the promoter may see, and which of these may be corrected. */
export function useFieldAccessibilityRules() {
  const config = useSignal(resultScreenConfig);
  return useMemo(() => {
    const isVisibleField = (name: string) => config.visibleFields.includes(name);
    return {
      formAvailableToEdit: config.resultType === ResultScreenType.EDITION,
      showMultiplePrices: config.shouldShowMultiplePrices,
      isPromotionalTagsEnabled: config.isPromotionalTagsEnabled,
      isVisibleField,
      isReadOnlyField: (name: string) => config.readOnlyFields.includes(name),
      canViewField: (field: ResultFormFields) =>
        isVisibleField(mapResultFormFieldsToEditField(field) ?? ''),
      canEditField: (field: ResultFormFields) => canEditField(field, config),
    };
  }, [config]);
}
