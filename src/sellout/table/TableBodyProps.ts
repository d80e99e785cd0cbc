import type { ReactElement } from 'react';
import type { Measurements } from '@/sellout/table/useMeasurements';
import type { SortConfiguration } from '@/sellout/table/sortConfiguration';

/**
 * One cell for each column. If the first cell has a key, it identifies the row, also after sorting.
 */
export type TableRow = ReactElement[];

export interface TableBodyProps {
  columns: string[];
  rows: TableRow[];
  measurements: Measurements;
  sortConfiguration?: SortConfiguration;
  onColumnPress?: (columnIndex: number) => void;
  onHorizontalLayout: (width: number) => void;
  onHorizontalContentWidth: (width: number) => void;
}

export const getRowKey = (row: TableRow, position: number): string => row[0]?.key ?? `${position}`;
