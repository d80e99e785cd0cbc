import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import type { MixProductDetail } from '@/sellout/api/selloutRecords';
import { IndicationsGrid } from '@/sellout/cards/IndicationsGrid';
import { styles } from '@/sellout/detail/detail.styles';
import { DetailCard } from '@/sellout/detail/DetailCard';
import { Color } from '@/ui/theme/Color';
import { BodySmallText } from '@/ui/typography/TypographyIndex';

interface CommercialIndicatorsCardProps {
  data: MixProductDetail;
  lastExtractionText: string;
}

export function CommercialIndicatorsCard({
  data,
  lastExtractionText,
}: CommercialIndicatorsCardProps) {
  const { t } = useTranslation();
  const items = data.information.map(({ infoDescription, infoValue = '' }) => ({
    title: infoDescription,
    value: infoValue,
  }));
  return (
    <DetailCard testID="touchable-button" label={t(Resources.SELLOUT_PRODUCT_SCREEN_INDICATORS)}>
      <View style={styles.extraction}>
        <BodySmallText testID="last-extraction" color={Color.BLACK_500}>
          {lastExtractionText}
        </BodySmallText>
      </View>
      <IndicationsGrid items={items} />
    </DetailCard>
  );
}
