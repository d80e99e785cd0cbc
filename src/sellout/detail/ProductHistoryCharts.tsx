import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import type { HistoryPoint } from '@/sellout/api/selloutRecords';
import { ProductHistoryChart } from '@/sellout/charts/ProductHistoryChart';
import { getKeys, limitPointValues } from '@/sellout/charts/series';
import { SingleIndicatorChart } from '@/sellout/charts/SingleIndicatorChart';
import { ChartModeSelector } from '@/sellout/detail/ChartModeSelector';

/** The history of all figures at once, or of the chosen one. */
export function ProductHistoryCharts({ data }: { data: HistoryPoint[] }) {
  const { t } = useTranslation();
  const showAll = t(Resources.SELLOUT_SHOW_ALL);
  const [choice, setChoice] = useState(showAll);
  const limited = useMemo(() => limitPointValues(data), [data]);
  return (
    <>
      <ChartModeSelector
        // The choice is a translated text, so another language starts with "Show all" again.
        key={showAll}
        items={data.length > 0 ? getKeys(data[0].pointValue) : []}
        onChange={setChoice}
      />
      {choice === showAll ? (
        <ProductHistoryChart data={limited} />
      ) : (
        <SingleIndicatorChart data={data} selectedIndicator={choice} />
      )}
    </>
  );
}
