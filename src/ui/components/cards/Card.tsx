import { View } from 'react-native';
import type { CardPartProps } from '@/ui/components/cards/CardPartProps';
import { Styles } from '@/ui/components/cards/Cards.styles';
import { useTheme } from '@/ui/theme/useTheme';

interface CardProps extends CardPartProps {
  testID?: string;
}

export function Card({ testID = 'card-container', children, style }: CardProps) {
  const styles = new Styles(useTheme().theme).get();
  return (
    <View testID={testID} style={[styles.container, style]}>
      <View testID="card-content" style={styles.content}>
        {children}
      </View>
    </View>
  );
}
