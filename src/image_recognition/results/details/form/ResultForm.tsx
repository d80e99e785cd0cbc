import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { ResultScreenTestIds } from '@/image_recognition/components/testIds';
import { Assortment } from '@/image_recognition/results/details/status/Assortment';
import { NotNeededPrice } from '@/image_recognition/results/details/prices/NotNeededPrice';
import { PriceTagPresence } from '@/image_recognition/results/details/status/PriceTagPresence';
import { PriceTagTypeWrapper } from '@/image_recognition/results/details/prices/PriceTagTypeWrapper';
import { ProductPrice } from '@/image_recognition/results/details/prices/ProductPrice';
import { ProductSize } from '@/image_recognition/results/details/size/ProductSize';
import { ShelfStatus } from '@/image_recognition/results/details/status/ShelfStatus';
import { Footer } from '@/image_recognition/results/details/form/Footer';
import { useDropdown } from '@/image_recognition/results/details/form/useDropdown';
import { useResultForm } from '@/image_recognition/results/details/form/useResultForm';
import { isPriceNeeded } from '@/image_recognition/results/details/prices/isPriceNeeded';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { VGap } from '@/ui/components/VGap';
import { Spacing } from '@/ui/theme/Spacing';

interface ResultFormProps {
  result: ResultItem;
  isSaveDisabled: boolean;
  onSubmit: (values: ResultFormValues) => Promise<void>;
  onClose: () => void;
  /** Asks for a confirmation, and then calls `remove` to delete a price. */
  onDeletePriceItem: (remove: () => void) => void;
}

/** The form for one product, with the fields that the host's configuration allows. */
export function ResultForm({
  result,
  isSaveDisabled,
  onSubmit,
  onClose,
  onDeletePriceItem,
}: ResultFormProps) {
  const { assortment, priceTag, closeAllDropdowns } = useDropdown();
  const { isVisible, isEditable, presenceField, productSizeField, ...form } = useResultForm(
    result,
    onSubmit,
  );
  const hasPrice = isPriceNeeded(result.type);

  return (
    <Pressable
      testID={ResultScreenTestIds.formContainer}
      // Screen readers need the fields, not the area around them.
      accessible={false}
      style={styles.form}
      onPress={() => {
        // The number keyboard has no key that closes it.
        Keyboard.dismiss();
        closeAllDropdowns();
      }}
    >
      {isVisible('assortmentStatus') && (
        <Assortment {...assortment} editable={isEditable('assortmentStatus')} />
      )}
      {presenceField.visible && (
        <ShelfStatus
          currentValue={presenceField.value}
          customOptions={presenceField.customOptions}
          editable={presenceField.canEdit}
          onChange={presenceField.onChange}
        />
      )}
      <ProductSize
        visible={productSizeField.visible}
        fields={productSizeField.value}
        onTapParent={closeAllDropdowns}
        onChange={productSizeField.onChange}
      />
      {isVisible('priceTagged') && hasPrice && (
        <PriceTagPresence editable={isEditable('priceTagged')} />
      )}
      {isVisible('prices') && !hasPrice && <NotNeededPrice />}
      {isVisible('prices') && hasPrice && (
        <ProductPrice
          value={result.prices}
          editable={isEditable('prices')}
          showMultiplePrices={form.showMultiplePrices}
          onTapParent={closeAllDropdowns}
          onDeletePriceItem={onDeletePriceItem}
        />
      )}
      <PriceTagTypeWrapper
        priceTag={priceTag}
        isVisible={isVisible}
        isEditable={isEditable}
        closeAllDropdowns={closeAllDropdowns}
      />
      <VGap large />
      <Footer
        isEditable={form.isFormEditable}
        isSaveDisabled={isSaveDisabled}
        onCancel={onClose}
        onSubmit={form.onSubmitForm}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, padding: Spacing.MEDIUM },
});
