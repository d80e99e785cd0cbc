import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { DashboardCard } from '@/point_of_sale/home/cards/DashboardCard';
import { StateCardContent } from '@/point_of_sale/home/cards/StateCardContent';
import { Styles } from '@/point_of_sale/home/cards/StateCardContent.styles';
import { useStyles } from '@/ui/theme/useStyles';

export function UpdateInProgressCard() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <DashboardCard>
      <StateCardContent
        title={t(Resources.POS_LIST_PERFECT_STORE_EMPTY_CARD_TITLE)}
        style={styles.tall}
      />
    </DashboardCard>
  );
}
