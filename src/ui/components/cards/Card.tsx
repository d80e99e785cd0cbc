import { View } from 'react-native';
import type { CardPartProps } from '@/ui/components/cards/CardParts';
import { Styles } from '@/ui/components/cards/Cards.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface CardProps extends CardPartProps {
  testID?: string;
}

export function Card({ testID = 'card-container', children, style }: CardProps) {
  const styles = useStyles(Styles);
  return (
    <View testID={testID} style={[styles.container, style]}>
      <View testID="card-content" style={styles.content}>
        {children}
      </View>
    </View>
  );
}
