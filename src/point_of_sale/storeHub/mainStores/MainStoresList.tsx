import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  MainStoresRow,
  type MainStoresRowProps,
} from '@/point_of_sale/storeHub/mainStores/MainStoresRow';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface MainStoresListProps {
  rows: MainStoresRowProps[];
  /** The `testID` of the line between two rows. */
  dividerTestID: string;
}

export const MainStoresList = ({ rows, dividerTestID }: MainStoresListProps) =>
  rows.map((row, position) => (
    <Fragment key={row.posId}>
      {position > 0 && <View testID={dividerTestID} style={styles.divider} />}
      <MainStoresRow {...row} />
    </Fragment>
  ));

const styles = StyleSheet.create({
  divider: { height: 1, marginVertical: Spacing.SMALL, backgroundColor: Color.BLACK_TRANSLUCID },
});
