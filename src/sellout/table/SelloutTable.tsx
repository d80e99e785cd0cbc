import { memo, useEffect } from 'react';
import { Text, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { ScrollingTableBody } from '@/sellout/table/ScrollingTableBody';
import type { SortConfiguration } from '@/sellout/table/sortConfiguration';
import { StickyColumnTableBody } from '@/sellout/table/StickyColumnTableBody';
import { Styles } from '@/sellout/table/table.styles';
import type { TableRow } from '@/sellout/table/TableBodyProps';
import { useMeasurements } from '@/sellout/table/useMeasurements';
import { useScrollHint } from '@/sellout/table/useScrollHint';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import { CaptionSmallText } from '@/ui/typography/TypographyIndex';

interface SelloutTableProps {
  title?: string;
  columns: string[];
  data: TableRow[];
  /** Called at a press on a column's heading; without it, the columns can't be sorted. */
  onColumnPress?: (columnIndex: number) => void;
  sortConfiguration?: SortConfiguration;
  stickyFirstColumn?: boolean;
}

/** Hidden until the cells are measured, so that the columns and rows line up from the start. */
export const SelloutTable = memo(function SelloutTable({
  title = '',
  columns,
  data,
  onColumnPress,
  sortConfiguration,
  stickyFirstColumn = false,
}: SelloutTableProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const measurements = useMeasurements(columns.length);
  const { showScrollHint, ...scrollHint } = useScrollHint();
  const { isMeasured } = measurements;

  const opacity = useSharedValue(0);
  useEffect(() => {
    const appear = () => withTiming(1, { duration: 150, easing: Easing.out(Easing.quad) });
    opacity.set(isMeasured ? appear() : 0);
  }, [isMeasured, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const Body = stickyFirstColumn ? StickyColumnTableBody : ScrollingTableBody;
  return (
    <View style={styles.table}>
      {!isMeasured && (
        <View testID="table-loading" pointerEvents="none" style={styles.loading}>
          <LoadingState showFullPage={false} />
        </View>
      )}
      <Animated.View
        testID={`table-${title}`}
        pointerEvents={isMeasured ? 'auto' : 'none'}
        style={fade}
      >
        {title !== '' && (
          <View testID="table-title" style={styles.titleBox}>
            <Text style={styles.title}>{title}</Text>
          </View>
        )}
        <Body
          columns={columns}
          rows={data}
          measurements={measurements}
          sortConfiguration={sortConfiguration}
          onColumnPress={onColumnPress}
          {...scrollHint}
        />
      </Animated.View>
      {isMeasured && showScrollHint && (
        <View testID="show_hint" style={styles.hint}>
          <CaptionSmallText color={Color.BLUE_700}>
            {`${t(Resources.SELLOUT_SCROLL_TABLE)} →`}
          </CaptionSmallText>
        </View>
      )}
    </View>
  );
});
