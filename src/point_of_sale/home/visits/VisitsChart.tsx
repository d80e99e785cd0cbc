import { useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/home/visits/VisitsCard.styles';
import { PieChart } from '@/ui/components/PieChart';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';
import { CustomText } from '@/ui/typography/TypographyIndex';

interface VisitsChartProps {
  data: { x: number; y: number }[];
  goal: number;
  colorScale: readonly string[];
}

const SIZE_FACTOR = 2.59;
/** In a narrower chart, the text in the middle would run over the ring. */
const SMALLEST_WIDTH = 76;

/** The month's visits as a ring, with the goal in its middle. */
export function VisitsChart({ data, goal, colorScale }: VisitsChartProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { width } = useWindowDimensions();
  const chartWidth = Math.max(width / SIZE_FACTOR - SIZE_FACTOR * Spacing.LARGE, SMALLEST_WIDTH);
  return (
    <PieChart
      data={data}
      colorScale={colorScale}
      width={chartWidth}
      height={chartWidth}
      centerLabelComponent={
        <View>
          <CustomText style={styles.goal}>{goal}</CustomText>
          <CustomText style={styles.frequency}>
            {t(Resources.VISIT_GOAL_LABEL_FREQUENCY_MONTHLY)}
          </CustomText>
        </View>
      }
    />
  );
}
