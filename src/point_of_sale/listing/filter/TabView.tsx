import { useTranslation } from 'react-i18next';
import { View, type ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { FilterField } from '@/point_of_sale/listing/filter/FilterField';
import { FilterOrder } from '@/point_of_sale/listing/filter/FilterOrder';
import { FilterTab } from '@/point_of_sale/listing/filter/FilterTab';
import { posFilterFields } from '@/point_of_sale/listing/filter/posFilterFields';
import { tabKeys } from '@/point_of_sale/listing/filter/tabs';
import { usePosFilterOptions } from '@/point_of_sale/listing/filter/usePosFilterOptions';
import { usePOSListingFilter } from '@/point_of_sale/listing/filter/usePOSListingFilter';
import { orderByCriteria } from '@/point_of_sale/listing/sortCriteria';
import type { PosFilterOptions } from '@/services/sync/pos/PosFilterOptions';
import { VGap } from '@/ui/components/VGap';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText } from '@/ui/typography/TypographyIndex';

/** Keeps the hidden tab mounted, so that a list that the user has unfolded there stays unfolded. */
export function TabView() {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const { activeTab, posFilters } = usePOSListingFilter();
  usePosFilterOptions();

  return (
    <>
      <FilterTab />
      <View style={getTabStyle(activeTab === tabKeys.BASIC)}>
        <FilterOrder criteria={orderByCriteria} />
        {drawFields(tabKeys.BASIC)}
      </View>
      <View style={getTabStyle(activeTab === tabKeys.GEOGRAPHIC)}>
        {isGeoTabVisible(posFilters) ? (
          drawFields(tabKeys.GEOGRAPHIC)
        ) : (
          <BodyText align="center" color={colors.textColor}>
            {t(Resources.NO_FILTERS_AVAILABLE)}
          </BodyText>
        )}
      </View>
      <VGap large />
    </>
  );
}

const getTabStyle = (isShown: boolean): ViewStyle => ({ display: isShown ? 'flex' : 'none' });

const isGeoTabVisible = ({ city, regional }: PosFilterOptions): boolean =>
  city.length + regional.length > 0;

const drawFields = (key: string) =>
  posFilterFields
    .filter(({ tab }) => tab === key)
    .map(({ field, title }) => <FilterField key={field} field={field} title={title} />);
