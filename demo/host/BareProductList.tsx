import { FlashList } from '@shopify/flash-list';
import { useMemo, useState } from 'react';
import { TextInput } from 'react-native';
import { filterByName } from '@/image_recognition/results/list/filterResultItems';
import { ProductCard } from '@/image_recognition/results/list/ProductCard';
import { resultScreenList } from '@/image_recognition/state/signals/resultSignals';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

const nothing = () => {};

/** The simplest possible list of the products, with which the real result list is compared. */
export function BareProductList() {
  const [text, setText] = useState('');
  const items = useMemo(() => [...filterByName(resultScreenList.get(), text)], [text]);
  return (
    <ThemeProvider initialScheme="light">
      <TextInput testID="bare-search" value={text} onChangeText={setText} />
      <FlashList
        data={items}
        keyExtractor={({ ean }) => ean}
        renderItem={({ item }) => (
          <ProductCard
            item={item}
            isEditable
            isMassEditing={false}
            isSelected={false}
            onPress={nothing}
          />
        )}
      />
    </ThemeProvider>
  );
}
