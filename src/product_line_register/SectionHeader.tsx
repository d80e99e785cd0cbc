import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { styles } from '@/product_line_register/ProductLineRegisterScreen.styles';

interface SectionHeaderProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

export function SectionHeader({ title, style }: SectionHeaderProps) {
  return (
    <View style={[styles.section, style]}>
      <Text accessibilityRole="header" style={styles.sectionTitle}>
        {title}
      </Text>
      <View style={styles.divider} />
    </View>
  );
}
