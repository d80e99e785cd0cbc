import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Dropdown } from '@/image_recognition/results/details/inputs/Dropdown';
import type { DropdownState } from '@/image_recognition/results/details/prices/PriceTagTypeSelect';
import { itemOptions } from '@/image_recognition/results/details/status/assortmentOptions';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { VGap } from '@/ui/components/VGap';

interface AssortmentProps extends DropdownState {
  editable: boolean;
}

/** Lets the promoter choose whether the shop must have the product. */
export function Assortment({ editable, open, setOpen }: AssortmentProps) {
  const { t } = useTranslation();
  const { field } = useController<ResultFormValues, 'assortmentStatus'>({
    name: 'assortmentStatus',
  });
  const placeholder = t(Resources.SELECT_AN_OPTION);
  return (
    <>
      <Dropdown
        isOverlay
        label={placeholder}
        placeholder={placeholder}
        options={itemOptions}
        value={field.value}
        disabled={!editable}
        isOpen={open}
        setOpen={setOpen}
        onChange={field.onChange}
      />
      <VGap large />
    </>
  );
}
