import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AgreementsFilterBadge } from '@/agreements/list/AgreementsFilterBadge';
import { Styles } from '@/agreements/list/AgreementsScreen.styles';
import { Resources } from '@/i18n/Resources';
import { ClearableSearchInput } from '@/ui/components/ClearableSearchInput';
import { Row } from '@/ui/components/Row';
import { Filter, SortFour } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText, Headline6Text } from '@/ui/typography/TypographyIndex';

interface AgreementsListHeaderProps {
  filterText: string;
  setFilterText: (text: string) => void;
  onSortPress: () => void;
}

export function AgreementsListHeader({
  filterText,
  setFilterText,
  onSortPress,
}: AgreementsListHeaderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const styles = useStyles(Styles);
  const sort = t(Resources.COMMERCIAL_AGREEMENTS_FILTER_SORT_LABEL);
  const icon = { width: 16, height: 16, color: colors.corporateBlack600 };
  return (
    <View style={styles.header}>
      <Headline6Text color={colors.textColor}>
        {t(Resources.COMMERCIAL_AGREEMENTS_MY_AGREEMENTS)}
      </Headline6Text>
      <BodyText color={colors.corporateBlack600}>
        {t(Resources.COMMERCIAL_AGREEMENTS_BY_POS_DESCRIPTION)}
      </BodyText>
      <ClearableSearchInput
        value={filterText}
        onSearch={setFilterText}
        placeholder={t(Resources.COMMERCIAL_AGREEMENTS_PLACEHOLDER_INPUT)}
      />
      <Row testID="badge-container" style={styles.badges}>
        <AgreementsFilterBadge
          Icon={<Filter {...icon} />}
          accessibilityLabel={sort}
          onPress={onSortPress}
        />
        <AgreementsFilterBadge
          Icon={<SortFour {...icon} />}
          text={sort}
          accessibilityLabel={sort}
          onPress={onSortPress}
        />
      </Row>
    </View>
  );
}
