import { useMemo } from 'react';
import type { HistoryPoint } from '@/sellout/api/selloutRecords';
import { ValueCell } from '@/sellout/table/ValueCell';

/** The history as a table, with a row for each figure and a column for each period. */
export function useInfoTableRows(infoTable: HistoryPoint[]) {
  return useMemo(() => {
    const names = [...new Set(infoTable.flatMap(({ pointValue }) => Object.keys(pointValue)))];
    return {
      columns: ['', ...infoTable.map(({ pointName }) => pointName)],
      data: names.map((name) => [
        <ValueCell key={name} testID={`header-${name}`}>
          {name}
        </ValueCell>,
        ...infoTable.map(({ pointValue }, index) => (
          <ValueCell key={index} testID={`info-${index}`}>
            {pointValue[name]?.toString()}
          </ValueCell>
        )),
      ]),
    };
  }, [infoTable]);
}
