import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';
import { ResultBottomSheetView } from '@/image_recognition/results/sheets/ResultBottomSheetView';
import { ResultSheet } from '@/image_recognition/results/sheets/ResultSheet';
import { SortBottomSheetContent } from '@/image_recognition/results/sheets/sort/SortBottomSheetContent';
import type { SortOption } from '@/image_recognition/state/enums/results';
import { resultScreenFilters } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';
import { useFollowingState } from '@/ui/hooks/useFollowingState';

interface SortBottomSheetProps {
  ref?: Ref<SheetControl>;
  onClose: () => void;
  onSubmit: (option: SortOption) => void;
}

export function SortBottomSheet({ ref, onClose, onSubmit }: SortBottomSheetProps) {
  const { t } = useTranslation();
  const { sortFilter } = useSignal(resultScreenFilters);
  const [pending, setPending] = useFollowingState(sortFilter);

  return (
    <ResultSheet ref={ref} onPressBackdrop={onClose}>
      <ResultBottomSheetView
        title={t(Resources.RI_BOTTOMSHEET_SORTED_BY)}
        submitText={t(Resources.DO_SORT)}
        closeText={t(Resources.CANCEL)}
        isSubmitDisabled={pending === sortFilter}
        onSubmit={() => onSubmit(pending)}
        onClose={() => {
          setPending(sortFilter);
          onClose();
        }}
      >
        <SortBottomSheetContent activeOption={pending} onPress={setPending} />
      </ResultBottomSheetView>
    </ResultSheet>
  );
}
