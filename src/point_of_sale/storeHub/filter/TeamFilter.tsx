import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/storeHub/filter/filter.styles';
import { teamPictograms } from '@/point_of_sale/storeHub/filter/teamPictograms';
import { TeamFilterCriteria } from '@/point_of_sale/storeHub/storeHubEnums';
import { OrderByCriteria } from '@/ui/filter/OrderByCriteria';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

interface TeamFilterProps {
  criteria: TeamFilterCriteria;
  onButtonPress: (criteria: TeamFilterCriteria) => void;
}

export function TeamFilter({ criteria, onButtonPress }: TeamFilterProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const isAll = criteria === TeamFilterCriteria.ALL_TEAMS;
  const options = [
    {
      value: TeamFilterCriteria.ALL_TEAMS,
      text: t(Resources.STORE_HUB_ALL_TEAMS),
      selected: isAll,
    },
    { value: TeamFilterCriteria.MY_TEAM, text: t(Resources.STORE_HUB_MY_TEAM), selected: !isAll },
  ];
  return (
    <View style={ownStyles.column}>
      <Text testID="team-filter-text" style={[styles.title, ownStyles.title]}>
        {t(Resources.STORE_HUB_VIEW_DATA_FOR)}
      </Text>
      <View style={ownStyles.options}>
        {options.map(({ value, text, selected }) => {
          const Pictogram = teamPictograms[value][selected ? 'selected' : 'plain'];
          return (
            <OrderByCriteria
              key={value}
              label={<Pictogram width={32} height={32} />}
              text={text}
              selected={selected}
              onPress={() => onButtonPress(value)}
            />
          );
        })}
      </View>
    </View>
  );
}

const ownStyles = StyleSheet.create({
  column: { marginBottom: Spacing.LARGE },
  title: { marginBottom: Spacing.LARGE },
  options: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 28 },
});
