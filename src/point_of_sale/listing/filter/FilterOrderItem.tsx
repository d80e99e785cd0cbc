import type { ReactElement } from 'react';
import { useController } from 'react-hook-form';
import { View } from 'react-native';
import { usePOSListingFilter } from '@/point_of_sale/listing/filter/usePOSListingFilter';
import { OrderByCriteria } from '@/ui/filter/OrderByCriteria';
import type { IconProps } from '@/ui/icons/IconProps';

interface FilterOrderItemProps {
  /** The form's `order` when this criterion is chosen. */
  value: string;
  label: string | ReactElement<IconProps>;
  text: string;
}

export function FilterOrderItem({ value, label, text }: FilterOrderItemProps) {
  const { control } = usePOSListingFilter();
  const { field } = useController({ control, name: 'order' });
  const isSelected = field.value === value;

  return (
    <View style={{ width: '50%', alignItems: 'center' }}>
      <OrderByCriteria
        label={label}
        text={text}
        selected={isSelected}
        onPress={() => field.onChange(isSelected ? '' : value)}
      />
    </View>
  );
}
