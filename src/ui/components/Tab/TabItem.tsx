import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { Dot } from '@/ui/components/Dot';
import { Row } from '@/ui/components/Row';
import type { TabEntry } from '@/ui/components/Tab/TabEntry';
import { Styles } from '@/ui/components/Tab/TabItem.styles';
import { useTouchArea } from '@/ui/hooks/useTouchArea';
import { useStyles } from '@/ui/theme/useStyles';
import { OverlineText } from '@/ui/typography/TypographyIndex';

interface TabItemProps {
  item: TabEntry;
  active?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** The underline's colour while the tab is inactive. */
  disabledBorderBottomColor?: string;
}

export function TabItem({
  item,
  active = false,
  onPress,
  style,
  disabledBorderBottomColor,
}: TabItemProps) {
  const styles = useStyles(Styles);
  const { hitSlop, fitFinger } = useTouchArea();
  const inactiveBorder = disabledBorderBottomColor
    ? { borderBottomColor: disabledBorderBottomColor }
    : styles.tabBorderDefault;

  return (
    <TouchableOpacity
      testID="tab-item"
      accessibilityRole="tab"
      aria-selected={active}
      activeOpacity={0.8}
      hitSlop={hitSlop}
      onLayout={fitFinger}
      onPress={onPress}
      style={[styles.tab, active ? styles.tabBorderActive : inactiveBorder, style]}
    >
      <Row align="center">
        <OverlineText color={(active ? styles.textActive : styles.textDefault).color}>
          {item.title}
        </OverlineText>
        {item.notification && !active && <Dot style={styles.dot} />}
      </Row>
    </TouchableOpacity>
  );
}
