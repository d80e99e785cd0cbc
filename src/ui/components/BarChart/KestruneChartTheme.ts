import type { ChartLabelStyle, ChartTheme } from '@/ui/components/BarChart/ChartTheme';
import type { Theme } from '@/ui/theme/Theme';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

/** Turns the app's theme into the theme of its charts. */
export class KestruneChartTheme {
  constructor(readonly theme: Theme) {}

  getTheme(): ChartTheme {
    const { colors } = this.theme;
    const label = (fill: string): ChartLabelStyle => ({
      fill,
      fontSize: 11,
      lineHeight: 16,
      fontFamily: ThemeFonts.OPEN_SANS_BOLD,
    });
    const tickLabels = label(colors.chartTickLabelsFill);
    return {
      axis: {
        axis: { stroke: colors.chartAxisStroke, fill: colors.chartAxisStroke },
        tickLabels,
        ticks: { size: 7, stroke: 'none' },
        grid: { stroke: 'none' },
      },
      valueAxis: {
        tickCount: 3,
        axis: { stroke: colors.chartAxisStroke },
        tickLabels,
        ticks: { size: 5, stroke: colors.chartTicksStroke },
        grid: { stroke: colors.chartGridStroke },
      },
      bar: {
        bars: { fill: colors.barDefaultStyleDataFill },
        labels: label(colors.barDefaultStylelabelsFill),
      },
      area: {},
      categoryAxis: {},
      polarAxis: {},
      polarCategoryAxis: {},
      polarValueAxis: {},
      candlestick: {},
      chart: {},
      errorBar: {},
      histogram: {},
      group: {},
      legend: {},
      line: {},
      pie: {},
      scatter: {},
      stack: {},
      tooltip: {},
      voronoi: {},
    };
  }
}
