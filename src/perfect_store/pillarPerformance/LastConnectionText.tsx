import { useTranslation } from 'react-i18next';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { Styles } from '@/perfect_store/pillarPerformance/pillarPerformance.styles';
import {
  foldWithScroll,
  HEIGHT_INPUT,
  OPACITY_INPUT,
} from '@/perfect_store/pillarPerformance/pillarScore/foldWithScroll';
import { formatDatetime } from '@/perfect_store/strategyDetails/score/formatDatetime';
import { useStyles } from '@/ui/theme/useStyles';

interface LastConnectionTextProps {
  date: Date;
  scrollOffset: SharedValue<number>;
}

export const LAST_CONNECTION_HEIGHT = 23;

export function LastConnectionText({ date, scrollOffset }: LastConnectionTextProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const folding = useAnimatedStyle(() => ({
    opacity: foldWithScroll(scrollOffset, OPACITY_INPUT, [1, 0]),
    height: foldWithScroll(scrollOffset, HEIGHT_INPUT, [LAST_CONNECTION_HEIGHT, 0]),
  }));
  return (
    <Animated.Text numberOfLines={1} style={[styles.lastConnection, folding]}>
      {`${withColon(t(Resources.LAST_CONNECTION))} ${formatDatetime(date)}`}
    </Animated.Text>
  );
}
