import type { ScaleLinear } from 'd3-scale';
import { createContext, useContext } from 'react';

/** Where a chart's layers draw: periods along x, values from 0 to 1 along y. */
interface Plot {
  toX: ScaleLinear<number, number>;
  toY: ScaleLinear<number, number>;
  left: number;
  right: number;
}

export const PlotContext = createContext<Plot | null>(null);

export function usePlot(): Plot {
  const plot = useContext(PlotContext);
  if (!plot) throw new Error('A layer needs a chart around it');
  return plot;
}
