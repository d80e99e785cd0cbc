import { useContext, useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { POSListingHomeContext } from '@/point_of_sale/listing/home/POSListingHomeContext';
import { getSortCriteria, type OrderByCriteriaFlags } from '@/point_of_sale/listing/sortCriteria';
import { usePosListingParams } from '@/point_of_sale/listing/usePosListingParams';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { OrderByModal } from '@/ui/filter/OrderByModal';

interface OrderModalProps {
  criteria: OrderByCriteriaFlags;
  onClose: () => void;
}

/** Chooses the order that the filter screen will open with; the list itself stays as it is. */
export function OrderModal({ criteria, onClose }: OrderModalProps) {
  const { t } = useTranslation();
  const { control, setValue } = useContext(POSListingHomeContext);
  const order = useWatch({ control, name: 'order' });

  const currentOrder = usePosListingParams()?.orderBy ?? '';
  useEffect(() => setValue('order', currentOrder), [currentOrder, setValue]);

  return (
    // The sheet needs its own window to cover the header that iPhones show above the screen.
    <ModalWindow transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <OrderByModal
        data={getSortCriteria(criteria).map(({ value, label, text }) => ({
          id: value,
          label,
          text: t(text),
          focused: value === order,
        }))}
        onPress={(value) => setValue('order', value === order ? '' : String(value))}
        onClose={onClose}
      />
    </ModalWindow>
  );
}
