import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { FilterOrderItem } from '@/point_of_sale/listing/filter/FilterOrderItem';
import { usePOSListingFilter } from '@/point_of_sale/listing/filter/usePOSListingFilter';
import { getSortCriteria, type OrderByCriteriaFlags } from '@/point_of_sale/listing/sortCriteria';
import { Dot } from '@/ui/components/Dot';
import { Row } from '@/ui/components/Row';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface FilterOrderProps {
  criteria: OrderByCriteriaFlags;
}

export function FilterOrder({ criteria }: FilterOrderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const { control } = usePOSListingFilter();
  const order = useWatch({ control, name: 'order' });

  return (
    <>
      <Row align="center" style={styles.header}>
        <BodyText color={colors.textColor}>{t(Resources.POS_LIST_ORDER_BY)}</BodyText>
        {order !== '' && <Dot style={styles.dot} />}
      </Row>
      <Row style={styles.criteria}>
        {getSortCriteria(criteria).map(({ value, label, text }) => (
          <FilterOrderItem key={value} value={value} label={label} text={t(text)} />
        ))}
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: Spacing.LARGE },
  dot: { marginLeft: Spacing.SMALL, bottom: Spacing.EXTRA_SMALL },
  criteria: { flexWrap: 'wrap', rowGap: Spacing.LARGE, marginBottom: Spacing.LARGE },
});
