import { StyleSheet } from 'react-native';
import type { AgreementDocument } from '@/agreements/api/agreementRecords';
import { AgreementsDivider } from '@/agreements/components/AgreementsDivider';
import { PdfIcon } from '@/agreements/documents/PdfIcon';
import { Touchable } from '@/ui/components/Touchable';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyLargeText } from '@/ui/typography/TypographyIndex';

interface AgreementDocumentRowProps {
  document: AgreementDocument;
  onPress: () => void;
}

export function AgreementDocumentRow({ document, onPress }: AgreementDocumentRowProps) {
  const { colors } = useTheme().theme;
  return (
    <>
      <Touchable style={styles.row} onPress={onPress}>
        <PdfIcon />
        <BodyLargeText color={colors.textColor} style={styles.name}>
          {document.file_name}
        </BodyLargeText>
      </Touchable>
      <AgreementsDivider />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL, minHeight: 32 },
  name: { flex: 1 },
});
