/** Sizes in this file are in points, unless a name or comment says otherwise. */

export const DEFAULT_COLORS = [
  '#4A90D9',
  '#E8873A',
  '#5BAE63',
  '#E84E6A',
  '#9B59B6',
  '#1ABC9C',
  '#F39C12',
  '#2980B9',
];
/** The ticks of every axis, from its series' lowest value (0) to the highest (1). */
export const NORMALIZED_TICKS = [0, 0.25, 0.5, 0.75, 1];

/** The width that each series' axis takes beside the plot. */
export const AXIS_COLUMN_WIDTH = 40;
export const MIN_SIDE_PADDING = -16;
export const RIGHT_AXIS_EXTRA_OFFSET = 16;
export const HISTORY_CHART_PADDING_LEFT = 8;
export const HISTORY_CHART_PADDING_RIGHT = 20;
/** How much higher than the chart its container is. */
export const HISTORY_CHART_VIEW_HEIGHT = 8;
export const HISTORY_X_DOMAIN_PADDING = 16;
export const CHART_PADDING_TOP = 36;
export const CHART_PADDING_BOTTOM = 36;
export const SINGLE_CHART_PADDING_LEFT = 30;
export const SINGLE_CHART_PADDING_RIGHT = 28;
export const SINGLE_X_DOMAIN_PADDING = 40;
export const MIN_CHART_WIDTH = 260;
/** With many axes, the chart scrolls sideways before its plot gets narrower than this. */
export const MIN_PLOT_WIDTH = 160;
export const DEFAULT_CHART_HEIGHT = 240;
export const SINGLE_INDICATOR_CHART_DEFAULT_HEIGHT = 260;

export const LINE_STROKE_WIDTH = 3;
export const AREA_FILL_OPACITY = 0.15;
export const DOT_RADIUS = 4;
export const DOT_STROKE_WIDTH = 1;

export const SERIES_LABEL_FONT_SIZE = 10;
export const SERIES_LABEL_WIDTH = 72;
export const Y_AXIS_TICK_LABEL_WIDTH = 42;
export const Y_AXIS_TICK_HALF_LENGTH = 4;
export const Y_AXIS_WIDTH_TICK_HALF_LENGTH = 4;
export const SINGLE_X_TICK_LABEL_FONT_SIZE = 10;
export const SINGLE_X_TICK_LABEL_PADDING = 10;
export const SINGLE_Y_TICK_LABEL_FONT_SIZE = 12;
export const SINGLE_Y_TICK_LABEL_PADDING = 8;
export const SINGLE_Y_AXIS_GRID_STROKE_WIDTH = 1;
/** The space above and below a line of equal values, as a share of the value. */
export const Y_AXIS_MARGIN_FACTOR = 0.1;
