import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Mask } from '@/ui/components/Mask';
import { Row } from '@/ui/components/Row';
import { OrderByCriteria } from '@/ui/filter/OrderByCriteria';
import { Styles } from '@/ui/filter/OrderByModal.styles';
import type { SortCriterion } from '@/ui/filter/SortCriterion';
import { useStyles } from '@/ui/theme/useStyles';
import { RobotoHeadline6Text } from '@/ui/typography/TypographyIndex';

interface OrderByModalProps {
  data: SortCriterion[];
  onPress: (id: SortCriterion['id']) => void;
  /** Gets false when the mask is pressed. The sheet stays until the caller removes it. */
  onClose: (visible: boolean) => void;
}

export function OrderByModal({ data, onPress, onClose }: OrderByModalProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);

  return (
    <>
      <Mask visible allowClose onPress={onClose} />
      <View style={styles.sheet}>
        <View style={styles.header}>
          <RobotoHeadline6Text color={styles.title.color}>
            {t(Resources.SORT_BY)}
          </RobotoHeadline6Text>
        </View>
        <Row style={styles.criteria}>
          {data.map(({ id, label, text, focused }) => (
            <View key={id} testID="order-modal-criteria" style={styles.criterion}>
              <OrderByCriteria
                label={label}
                text={text}
                selected={focused}
                onPress={() => onPress(id)}
              />
            </View>
          ))}
        </Row>
      </View>
    </>
  );
}
