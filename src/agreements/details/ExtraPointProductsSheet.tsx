import { Fragment, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ExtraPoint } from '@/agreements/api/agreementRecords';
import { AgreementsDivider } from '@/agreements/components/AgreementsDivider';
import { containsText } from '@/agreements/components/containsText';
import { SearchSheet } from '@/agreements/components/SearchSheet';
import { Resources } from '@/i18n/Resources';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyLargeText } from '@/ui/typography/TypographyIndex';

interface ExtraPointProductsSheetProps {
  skus: ExtraPoint['skus'];
  isVisible: boolean;
  onClose: () => void;
}

export function ExtraPointProductsSheet({
  skus,
  isVisible,
  onClose,
}: ExtraPointProductsSheetProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const [filterText, setFilterText] = useState('');
  const close = () => {
    setFilterText('');
    onClose();
  };
  return (
    <SearchSheet
      isVisible={isVisible}
      disableOverLay={isVisible}
      onClose={close}
      title={t(Resources.COMMERCIAL_AGREEMENTS_EXTRA_POINT_TITLE_PRODUCTS)}
      placeholder={t(Resources.COMMERCIAL_AGREEMENTS_EXTRA_POINT_SEARCH_PRODUCTS_PLACEHOLDER)}
      filterText={filterText}
      setFilterText={setFilterText}
    >
      {skus
        .filter(({ sku_name }) => containsText(sku_name, filterText))
        .map(({ sku_id, sku_name }) => (
          <Fragment key={`item-product-${sku_id}`}>
            <BodyLargeText color={colors.textColor}>{sku_name}</BodyLargeText>
            <AgreementsDivider />
          </Fragment>
        ))}
    </SearchSheet>
  );
}
