import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/ui/tokens/components/Button';
import { createStyles } from '@/ui/tokens/components/Pagination/Pagination.styles';
import { ArrowLeftIcon, ArrowRightIcon } from '@/ui/tokens/icons/lineIcons';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface PaginationProps {
  /** The first page is 1. The caller changes the page. */
  currentPage: number;
  totalPages: number;
  onPreviousPage?: () => void;
  onNextPage?: () => void;
  formatLabel?: (currentPage: number, totalPages: number) => string;
  style?: StyleProp<ViewStyle>;
}

export function Pagination({
  currentPage,
  totalPages,
  onPreviousPage,
  onNextPage,
  formatLabel = (current, total) => `${current} / ${total}`,
  style,
}: PaginationProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { fgQuaternary } = theme.colors;
  return (
    <View style={[styles.row, style]}>
      <Button
        iconOnly
        variant="secondary"
        label="Página anterior"
        icon={<ArrowLeftIcon size={16} color={fgQuaternary} />}
        disabled={currentPage === 1}
        onPress={onPreviousPage}
      />
      <Text style={styles.label}>{formatLabel(currentPage, totalPages)}</Text>
      <Button
        iconOnly
        variant="secondary"
        label="Próxima página"
        icon={<ArrowRightIcon size={16} color={fgQuaternary} />}
        disabled={currentPage === totalPages}
        onPress={onNextPage}
      />
    </View>
  );
}
