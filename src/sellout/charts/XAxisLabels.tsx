import { Text } from 'react-native-svg';
import type { XAxisTick } from '@/sellout/charts/axes';
import { usePlot } from '@/sellout/charts/PlotContext';

interface XAxisLabelsProps {
  ticks: XAxisTick[];
  /** The lines of a period's label, from top to bottom. */
  getLines: (tick: XAxisTick) => string[];
  fontSize: number;
  color: string;
  /** The gap between the axis and the labels. */
  gap: number;
}

/** A letter's width, as a share of the font size. */
const LETTER_WIDTH = 0.6;

/** Labels as many periods as fit beside each other, and always the last one. */
export function XAxisLabels({ ticks, getLines, fontSize, color, gap }: XAxisLabelsProps) {
  const { toX, toY } = usePlot();
  const longest = Math.max(...ticks.flatMap(getLines).map(({ length }) => length), 0);
  const distance = ticks.length > 1 ? toX(1) - toX(0) : Infinity;
  const every = Math.max(1, Math.ceil(((longest + 1) * fontSize * LETTER_WIDTH) / distance));
  const shown = ticks.filter(({ x }) => (ticks.length - 1 - x) % every === 0);

  return shown.flatMap((tick) =>
    getLines(tick).map((line, position) => (
      <Text
        key={`${tick.x}-${position}`}
        x={toX(tick.x)}
        y={toY(0) + gap + fontSize + position * fontSize * 1.3}
        fontSize={fontSize}
        fill={color}
        textAnchor="middle"
      >
        {line}
      </Text>
    )),
  );
}
