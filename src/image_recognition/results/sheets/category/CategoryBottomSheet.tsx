import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';
import { CategoryBottomSheetContent } from '@/image_recognition/results/sheets/category/CategoryBottomSheetContent';
import { ResultSheet } from '@/image_recognition/results/sheets/ResultSheet';
import { SheetLayout } from '@/image_recognition/results/sheets/SheetLayout';
import type { ResultCategory } from '@/image_recognition/state/results/ResultScreenFilter';
import { temporaryResultScreenFilters } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';
import { SecondaryButton } from '@/ui/components/buttons/ButtonVariants';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface CategoryBottomSheetProps {
  ref?: Ref<SheetControl>;
  onClose: () => void;
  /** Called without a category when the promoter removes the chosen one. */
  onSubmit: (category?: ResultCategory) => void;
  onPressBackdrop: () => void;
}

export function CategoryBottomSheet({
  ref,
  onClose,
  onSubmit,
  onPressBackdrop,
}: CategoryBottomSheetProps) {
  const { t } = useTranslation();
  const { categoryFilter: selected } = useSignal(temporaryResultScreenFilters);
  const press = (category: ResultCategory) =>
    onSubmit(category.categoryId === selected?.categoryId ? undefined : category);

  return (
    <ResultSheet ref={ref} onPressBackdrop={onPressBackdrop}>
      <SheetLayout
        title={t(Resources.RI_BOTTOMSHEET_CATEGORY_TITLE_SELECT_CATEGORY)}
        onClose={onClose}
        footer={
          <View style={styles.footer}>
            <SecondaryButton block size="large" onPress={onClose}>
              <SubtitleSmallText color={Color.BLUE_500}>{t(Resources.CANCEL)}</SubtitleSmallText>
            </SecondaryButton>
          </View>
        }
      >
        <CategoryBottomSheetContent selectedCategory={selected} onPress={press} />
      </SheetLayout>
    </ResultSheet>
  );
}

const styles = StyleSheet.create({
  footer: { padding: Spacing.MEDIUM },
});
