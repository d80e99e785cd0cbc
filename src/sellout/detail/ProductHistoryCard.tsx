import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import type { HistoryPoint } from '@/sellout/api/selloutRecords';
import { styles } from '@/sellout/detail/detail.styles';
import { ProductHistoryCharts } from '@/sellout/detail/ProductHistoryCharts';
import { useInfoTableRows } from '@/sellout/detail/useInfoTableRows';
import { SelloutTable } from '@/sellout/table/SelloutTable';
import { Card } from '@/ui/components/cards/Card';
import { CardAccordion } from '@/ui/components/cards/CardAccordion';
import { Color } from '@/ui/theme/Color';
import { BodySmallText } from '@/ui/typography/TypographyIndex';

interface ProductHistoryCardProps {
  infoTable: HistoryPoint[];
  lastExtractionText: string;
}

/** Unlike a `DetailCard`, this card doesn't close at a press: its charts need the presses. */
export function ProductHistoryCard({ infoTable, lastExtractionText }: ProductHistoryCardProps) {
  const { t } = useTranslation();
  const { columns, data } = useInfoTableRows(infoTable);
  if (data.length === 0) return null;
  return (
    <Card style={styles.card}>
      <CardAccordion isOpen variant="header" label={t(Resources.SELLOUT_PRODUCT_SCREEN_HISTORY)}>
        <View style={styles.cardBody}>
          <View testID="extraction-container" style={styles.extraction}>
            <BodySmallText testID="extraction-text" color={Color.BLACK_500}>
              {lastExtractionText}
            </BodySmallText>
          </View>
          <ProductHistoryCharts data={infoTable} />
          <SelloutTable columns={columns} data={data} />
        </View>
      </CardAccordion>
    </Card>
  );
}
