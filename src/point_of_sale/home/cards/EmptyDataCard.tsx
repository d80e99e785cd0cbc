import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { DashboardCard } from '@/point_of_sale/home/cards/DashboardCard';
import { StateCardContent } from '@/point_of_sale/home/cards/StateCardContent';
import { Styles } from '@/point_of_sale/home/cards/StateCardContent.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface EmptyDataCardProps {
  /** Whether the card is shown inside a screen of the host. */
  isWidget?: boolean;
  icon?: ReactElement;
  title?: string;
  description?: string;
}

export function EmptyDataCard({ isWidget = false, icon, title, description }: EmptyDataCardProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View testID="empty-data-card-container">
      <DashboardCard>
        <StateCardContent
          title={title ?? t(Resources.PERFECT_STORE_EMPTY_STATE_TITLE)}
          description={description}
          icon={icon}
          style={isWidget && styles.widget}
        />
      </DashboardCard>
    </View>
  );
}
