import { Text, View } from 'react-native';
import { styles } from '@/agreements/tasks/TaskCard.styles';
import { Card } from '@/ui/components/cards/Card';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

interface TaskCardProps {
  title: string;
  quantity?: number;
  onPress: () => void;
}

export function TaskCard({ title, quantity, onPress }: TaskCardProps) {
  return (
    <Touchable testID="task-card" onPress={onPress}>
      <Card>
        <View style={styles.row}>
          <Text style={styles.title}>{title}</Text>
          {quantity !== undefined && <Text style={styles.quantity}>{quantity}</Text>}
          <View style={styles.chevron}>
            <ChevronRight color={Color.BLUE_500} />
          </View>
        </View>
      </Card>
    </Touchable>
  );
}
