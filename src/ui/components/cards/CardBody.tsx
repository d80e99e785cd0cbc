import { View } from 'react-native';
import type { CardPartProps } from '@/ui/components/cards/CardPartProps';
import { Styles } from '@/ui/components/cards/Cards.styles';
import { useTheme } from '@/ui/theme/useTheme';

export function CardBody({ children, style }: CardPartProps) {
  const styles = new Styles(useTheme().theme).get();
  return (
    <View testID="card-body" style={[styles.body, style]}>
      {children}
    </View>
  );
}
