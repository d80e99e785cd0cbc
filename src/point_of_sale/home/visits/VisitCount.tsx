import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Styles } from '@/point_of_sale/home/visits/VisitsCard.styles';
import { useStyles } from '@/ui/theme/useStyles';
import { BodySmallText, CustomText } from '@/ui/typography/TypographyIndex';

interface VisitCountProps {
  testID?: string;
  icon: ReactElement;
  count: number;
  label: string;
  color: string;
}

/** A count with its icon and label, such as "3 visited". */
export function VisitCount({ testID, icon, count, label, color }: VisitCountProps) {
  const styles = useStyles(Styles);
  return (
    <View testID={testID} style={styles.count}>
      {icon}
      <View style={styles.countText}>
        <BodySmallText color={color}>
          <CustomText style={styles.bold}>{count}</CustomText> {label}
        </BodySmallText>
      </View>
    </View>
  );
}
