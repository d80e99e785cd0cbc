import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { styles } from '@/ui/components/PageIndicators.styles';
import { useTheme } from '@/ui/theme/useTheme';

interface PageIndicatorsProps {
  numPages: number;
  /** The first page is 0. */
  currentPage: number;
  style?: StyleProp<ViewStyle>;
  /** The style of each dot, but not its colour. */
  indicatorStyle?: StyleProp<ViewStyle>;
  currentIndicatorColor?: ColorValue;
  indicatorColor?: ColorValue;
}

/** A dot for each page, the current one standing out. */
export function PageIndicators({
  numPages,
  currentPage,
  style,
  indicatorStyle,
  currentIndicatorColor,
  indicatorColor,
}: PageIndicatorsProps) {
  const { colors } = useTheme().theme;
  const currentColor = currentIndicatorColor ?? colors.carefulBlue500;
  const otherColor = indicatorColor ?? colors.corporateBlack100;

  return (
    <View testID="page-indicators" style={[styles.container, style]}>
      {Array.from({ length: numPages }, (_, page) => (
        <View
          key={page}
          style={[
            styles.indicator,
            indicatorStyle,
            { backgroundColor: page === currentPage ? currentColor : otherColor },
          ]}
        />
      ))}
    </View>
  );
}
