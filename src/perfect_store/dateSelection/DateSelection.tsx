import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { TitledModal } from '@/perfect_store/components/TitledModal';
import { DateSelectionList } from '@/perfect_store/dateSelection/DateSelectionList';

interface DateSelectionProps extends ComponentProps<typeof DateSelectionList> {
  isVisible: boolean;
  onClose: () => void;
}

/** The sheet to choose a date in. It stays open after a choice; the caller closes it. */
export function DateSelection({ isVisible, onClose, ...list }: DateSelectionProps) {
  const { t } = useTranslation();
  return (
    <TitledModal
      title={t(Resources.STORE_HUB_STRATEGY_DATE_MODAL)}
      isVisible={isVisible}
      onClose={onClose}
    >
      <DateSelectionList {...list} />
    </TitledModal>
  );
}
