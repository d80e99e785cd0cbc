import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SheetOption } from '@/image_recognition/results/sheets/SheetOption';
import type { ResultCategory } from '@/image_recognition/state/results/ResultScreenFilter';
import { resultScreenCategoriesList } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';

interface CategoryBottomSheetContentProps {
  selectedCategory?: ResultCategory;
  onPress: (category: ResultCategory) => void;
}

export function CategoryBottomSheetContent({
  selectedCategory,
  onPress,
}: CategoryBottomSheetContentProps) {
  const { t } = useTranslation();
  const categories = useSignal(resultScreenCategoriesList);
  return (
    <View testID="category-bottomsheet-content">
      {categories.map((category) => (
        <SheetOption
          key={category.categoryId}
          testID="category-bottomsheet-content-option-view"
          title={t(category.categoryName)}
          isSelected={category.categoryId === selectedCategory?.categoryId}
          onPress={() => onPress(category)}
        />
      ))}
    </View>
  );
}
