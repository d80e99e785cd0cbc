import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Styles } from '@/point_of_sale/storeHub/states/states.styles';
import { EmptyStateIcon } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';

interface EmptyContentProps {
  title: string;
  label: string;
  style?: StyleProp<ViewStyle>;
}

export function EmptyContent({ title, label, style }: EmptyContentProps) {
  const styles = useStyles(Styles);
  return (
    <View style={[styles.column, style]}>
      <EmptyStateIcon />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}
