import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AgreementsDivider } from '@/agreements/components/AgreementsDivider';
import { ClearableSearchInput } from '@/ui/components/ClearableSearchInput';
import { SlideUpModal } from '@/ui/components/SlideUpModal';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface SearchSheetProps {
  isVisible: boolean;
  onClose: () => void;
  onDismiss?: () => void;
  disableOverLay: boolean;
  title: string;
  placeholder: string;
  filterText: string;
  setFilterText: (text: string) => void;
  children: ReactNode;
}

/** A searchable list, in a sheet that covers the one with the agreement's details. */
export function SearchSheet({
  title,
  placeholder,
  filterText,
  setFilterText,
  children,
  ...sheet
}: SearchSheetProps) {
  const { colors } = useTheme().theme;
  return (
    <SlideUpModal {...sheet} minHeight="50%" maxHeight="100%">
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <SubtitleSmallText color={colors.textColor}>{title}</SubtitleSmallText>
        <ClearableSearchInput
          light
          value={filterText}
          onSearch={setFilterText}
          placeholder={placeholder}
        />
        <AgreementsDivider />
        {children}
      </ScrollView>
    </SlideUpModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.SMALL, paddingHorizontal: Spacing.MEDIUM, paddingBottom: Spacing.MEDIUM },
});
