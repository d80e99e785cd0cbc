import { isValidElement, type ReactNode } from 'react';
import type { TableRow } from '@/sellout/table/TableBodyProps';

/**
 * The cell with the longest text of each column. Measuring these cells first keeps the columns from
 * growing while the user scrolls down.
 */
export function getWidestCells(rows: TableRow[]): TableRow {
  const longest: number[] = [];
  const widest: TableRow = [];
  for (const row of rows) {
    row.forEach((cell, column) => {
      const length = getTextLength(cell);
      if (length <= (longest[column] ?? -1)) return;
      longest[column] = length;
      widest[column] = cell;
    });
  }
  return widest;
}

function getTextLength(node: ReactNode): number {
  if (typeof node === 'string' || typeof node === 'number') return String(node).length;
  if (Array.isArray(node)) return node.reduce<number>((sum, part) => sum + getTextLength(part), 0);
  return isValidElement<{ children?: ReactNode }>(node) ? getTextLength(node.props.children) : 0;
}
