import { Image, View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/tokens/components/Avatar/Avatar.styles';
import { UserIcon } from '@/ui/tokens/icons/lineIcons';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface AvatarProps {
  imageUri?: string;
  statusIcon?: 'none' | 'online';
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export function Avatar({ imageUri, statusIcon = 'none', accessibilityLabel, style }: AvatarProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={[styles.box, style]}>
      {imageUri ? (
        <Image
          source={{ uri: imageUri }}
          resizeMode="cover"
          accessible
          accessibilityRole="image"
          accessibilityLabel={accessibilityLabel}
          style={[styles.circle, styles.picture]}
        />
      ) : (
        <View style={[styles.circle, styles.placeholder]}>
          <UserIcon size={16} color={theme.colors.fgQuaternary} />
        </View>
      )}
      {statusIcon === 'online' && <View style={styles.online} />}
    </View>
  );
}
