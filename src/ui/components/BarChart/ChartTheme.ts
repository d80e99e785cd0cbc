export interface ChartLabelStyle {
  fill: string;
  fontSize: number;
  lineHeight: number;
  fontFamily: string;
}

export interface ChartAxisTheme {
  axis: { stroke: string; fill?: string };
  tickLabels: ChartLabelStyle;
  ticks: { size: number; stroke: string };
  grid: { stroke: string };
}

type Unstyled = Record<string, never>;

/** The styles of all kinds of charts. Kinds without a style of their own are empty. */
export interface ChartTheme {
  axis: ChartAxisTheme;
  valueAxis: ChartAxisTheme & { tickCount: number };
  bar: { bars: { fill: string }; labels: ChartLabelStyle };
  area: Unstyled;
  categoryAxis: Unstyled;
  polarAxis: Unstyled;
  polarCategoryAxis: Unstyled;
  polarValueAxis: Unstyled;
  candlestick: Unstyled;
  chart: Unstyled;
  errorBar: Unstyled;
  histogram: Unstyled;
  group: Unstyled;
  legend: Unstyled;
  line: Unstyled;
  pie: Unstyled;
  scatter: Unstyled;
  stack: Unstyled;
  tooltip: Unstyled;
  voronoi: Unstyled;
}
