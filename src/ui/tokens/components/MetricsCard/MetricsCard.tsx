import { Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/ui/tokens/components/Button';
import { createStyles } from '@/ui/tokens/components/MetricsCard/MetricsCard.styles';
import {
  DotsVerticalIcon,
  SettingsIcon,
  TrendDownIcon,
  TrendUpIcon,
} from '@/ui/tokens/icons/lineIcons';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface MetricsCardProps {
  title?: string;
  value?: string | number;
  changePercent?: string;
  changeLabel?: string;
  trend?: 'up' | 'down';
  showFeaturedIcon?: boolean;
  showDropdownIcon?: boolean;
  onDropdownPress?: () => void;
  showActions?: boolean;
  onSettingsPress?: () => void;
  onViewReportPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Makes the small buttons, 28 wide with their padding, as large as a finger. */
const HIT_SLOP = 8;

export function MetricsCard({
  title,
  value,
  changePercent,
  changeLabel,
  trend = 'up',
  showFeaturedIcon = false,
  showDropdownIcon = true,
  onDropdownPress,
  showActions = false,
  onSettingsPress,
  onViewReportPress,
  style,
}: MetricsCardProps) {
  const theme = useTheme();
  const { textSecondary, textTertiary, textSuccessPrimary, textError } = theme.colors;
  const styles = createStyles(theme);
  const isUp = trend === 'up';
  const TrendIcon = isUp ? TrendUpIcon : TrendDownIcon;
  const trendColor = isUp ? textSuccessPrimary : textError;

  return (
    <View style={[styles.card, style]}>
      <View style={styles.content}>
        {showFeaturedIcon && (
          <View testID="trend-up-icon-container" style={styles.featuredIcon}>
            <TrendUpIcon size={24} color={textSecondary} />
          </View>
        )}
        <View style={styles.figures}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <View style={styles.valueRow}>
            <Text numberOfLines={1} style={styles.value}>
              {value}
            </Text>
            <View style={styles.change}>
              <View style={styles.trend}>
                <View testID={isUp ? 'trend-up-icon' : 'trend-down-icon'}>
                  <TrendIcon size={16} color={trendColor} />
                </View>
                <Text style={[styles.changePercent, { color: trendColor }]}>{changePercent}</Text>
              </View>
              <Text style={styles.changeLabel}>{changeLabel}</Text>
            </View>
          </View>
        </View>
      </View>
      {showDropdownIcon && (
        <TouchableOpacity
          testID="dropdown-button"
          accessibilityRole="button"
          accessibilityLabel="More options"
          hitSlop={HIT_SLOP}
          style={styles.menu}
          onPress={onDropdownPress}
        >
          <DotsVerticalIcon size={20} />
        </TouchableOpacity>
      )}
      {showActions && (
        <View testID="actions-container" style={styles.actions}>
          <TouchableOpacity
            testID="settings-button"
            accessibilityRole="button"
            accessibilityLabel="Settings"
            hitSlop={HIT_SLOP}
            style={styles.settings}
            onPress={onSettingsPress}
          >
            <SettingsIcon size={20} color={textTertiary} />
          </TouchableOpacity>
          <Button
            variant="secondary"
            label="View report"
            style={styles.report}
            onPress={onViewReportPress}
          />
        </View>
      )}
    </View>
  );
}
