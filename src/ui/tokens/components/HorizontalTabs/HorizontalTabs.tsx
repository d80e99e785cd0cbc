import { Pressable, ScrollView, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Badge } from '@/ui/tokens/components/Badge';
import { createStyles } from '@/ui/tokens/components/HorizontalTabs/HorizontalTabs.styles';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface HorizontalTabsProps {
  tabs: { label: string; badge?: string }[];
  activeIndex?: number;
  /** Also runs for the active tab. */
  onTabPress: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

export function HorizontalTabs({ tabs, activeIndex = 0, onTabPress, style }: HorizontalTabsProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={[styles.strip, style]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        contentContainerStyle={styles.tabs}
      >
        {tabs.map(({ label, badge }, index) => {
          const isActive = index === activeIndex;
          return (
            <Pressable
              key={index}
              accessibilityRole="tab"
              accessibilityLabel={label}
              aria-selected={isActive}
              style={[styles.tab, isActive && styles.activeTab]}
              onPress={() => onTabPress(index)}
            >
              <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
              {!!badge && <Badge label={badge} />}
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}
