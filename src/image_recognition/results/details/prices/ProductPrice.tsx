import { useEffect, useState } from 'react';
import { useFieldArray, useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PriceItemInput } from '@/image_recognition/results/details/prices/PriceItemInput';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { isAndroid, isIOS } from '@/platform/os';
import { SecondaryButton } from '@/ui/components/buttons/ButtonsIndex';
import { Touchable } from '@/ui/components/Touchable';
import { AddIcon, TrashIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface ProductPriceProps {
  /** The recognised prices. */
  value?: readonly number[];
  editable: boolean;
  showMultiplePrices: boolean;
  /** Called when the promoter uses any of the inputs. */
  onTapParent: () => void;
  /** Asks for a confirmation, and then calls `remove` to delete a price. */
  onDeletePriceItem: (remove: () => void) => void;
}

/** The inputs for all regular prices, or only for the first one. */
export function ProductPrice({
  value = [],
  editable,
  showMultiplePrices,
  onTapParent,
  onDeletePriceItem,
}: ProductPriceProps) {
  const { t } = useTranslation();
  const { getValues } = useFormContext<ResultFormValues>();
  const { fields, append, remove } = useFieldArray<ResultFormValues, 'prices'>({ name: 'prices' });
  const [addedPosition, setAddedPosition] = useState<number>();

  const isEmpty = fields.length === 0;
  useEffect(() => {
    if (isEmpty) append({ item: null }, { shouldFocus: false });
  }, [isEmpty, append]);

  const removeItem = (position: number) => {
    const hasPrice = Number(getValues(`prices.${position}.item`)) > 0;
    if (hasPrice) onDeletePriceItem(() => remove(position));
    else remove(position);
  };

  const hasSeveral = fields.length > 1;
  const canChangeNumber = editable && showMultiplePrices;
  return (
    <>
      {(showMultiplePrices ? fields : fields.slice(0, 1)).map(({ id }, position) => {
        const label = `${t(Resources.RI_PRODUCT_PRICE)} ${hasSeveral ? position + 1 : ''}`.trim();
        return (
          <PriceItemInput
            key={id}
            name={`prices.${position}.item`}
            label={label}
            readonly={!editable}
            warningText={value[0] == null ? t(Resources.RI_INPUT_WARNING_TEXT_PRICE) : undefined}
            // Only with `autoFocus` does Android open the keyboard for a new input.
            autoFocus={isAndroid() && position === addedPosition}
            onTapParent={onTapParent}
            aside={
              canChangeNumber &&
              hasSeveral && (
                <Touchable
                  accessibilityRole="button"
                  aria-label={`${t(Resources.DELETE)}: ${label}`}
                  hitSlop={10}
                  onPress={() => removeItem(position)}
                >
                  <TrashIcon width={Spacing.LARGE} height={Spacing.LARGE} color={Color.BLACK_600} />
                </Touchable>
              )
            }
          />
        );
      })}
      {canChangeNumber && (
        <SecondaryButton
          size="small"
          Icon={<AddIcon />}
          style={styles.add}
          onPress={() => {
            setAddedPosition(fields.length);
            append({ item: 0 }, { shouldFocus: isIOS() });
          }}
        >
          {t(Resources.RI_REPORT_ANOTHER_PRICE)}
        </SecondaryButton>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  add: { alignSelf: 'flex-start', marginLeft: -Spacing.SMALL },
});
