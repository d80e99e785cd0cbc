import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/tokens/components/ProgressBar/ProgressBar.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface ProgressBarProps {
  /** The filled share in percent. */
  progress: number;
  showLabel?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ProgressBar({ progress, showLabel = true, style }: ProgressBarProps) {
  const styles = createStyles(useTheme());
  const shown = Math.min(100, Math.max(0, progress));
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={shown}
      style={[styles.row, style]}
    >
      <View testID="progress-bar-track" style={styles.track}>
        <View testID="progress-bar-fill" style={[styles.fill, { width: `${shown}%` }]} />
      </View>
      {showLabel && <Text style={styles.label}>{`${shown}%`}</Text>}
    </View>
  );
}
