import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ExtraPoint } from '@/agreements/api/agreementRecords';
import { AgreementsDivider } from '@/agreements/components/AgreementsDivider';
import { containsText } from '@/agreements/components/containsText';
import { styles } from '@/agreements/details/details.styles';
import { ExtraPointRow } from '@/agreements/details/ExtraPointRow';
import { Resources } from '@/i18n/Resources';
import { ClearableSearchInput } from '@/ui/components/ClearableSearchInput';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface ExtraPointsTableProps {
  extraPoints: ExtraPoint[];
  onProductsPress: (products: ExtraPoint['skus']) => void;
}

export function ExtraPointsTable({ extraPoints, onProductsPress }: ExtraPointsTableProps) {
  const { t } = useTranslation();
  const { corporateBlack600: color } = useTheme().theme.colors;
  const { data, filterText, setFilterText } = useExtraPoints({ extraPoints });
  return (
    <View>
      <ClearableSearchInput
        light
        value={filterText}
        onSearch={setFilterText}
        placeholder={t(Resources.COMMERCIAL_AGREEMENTS_SEARCH_EXTRA_POINT_PLACEHOLDER)}
      />
      <View style={[styles.row, { marginTop: Spacing.MEDIUM }]}>
        <BodyText color={color} style={styles.wide}>
          {t(Resources.COMMERCIAL_AGREEMENTS_EXTRA_POINT)}
        </BodyText>
        <BodyText color={color} style={styles.narrow}>
          {t(Resources.COMMERCIAL_AGREEMENTS_EXTRA_POINT_QUANTITY)}
        </BodyText>
        <BodyText color={color} style={styles.wide}>
          {t(Resources.COMMERCIAL_AGREEMENTS_EXTRA_POINT_PRODUCTS)}
        </BodyText>
      </View>
      <AgreementsDivider />
      {data.map((extraPoint) => (
        <ExtraPointRow
          key={extraPoint.subTypeId}
          extraPoint={extraPoint}
          onProductsPress={() => onProductsPress(extraPoint.skus)}
        />
      ))}
    </View>
  );
}

function useExtraPoints({ extraPoints }: { extraPoints: ExtraPoint[] }) {
  const [filterText, setFilterText] = useState('');
  const data = extraPoints.filter(({ subTypeName }) => containsText(subTypeName, filterText));
  return { data, filterText, setFilterText };
}
