import { View } from 'react-native';
import { DashboardCard } from '@/point_of_sale/home/cards/DashboardCard';
import { Styles } from '@/point_of_sale/home/cards/NoConnectionCard.styles';
import { CardBody } from '@/ui/components/cards/CardParts';
import { NoConnectionState } from '@/ui/screenStates/NoConnectionState';
import { useStyles } from '@/ui/theme/useStyles';

interface NoConnectionCardProps {
  isWidget?: boolean;
  /** Whether the card fills the screen instead of being one of several panels. */
  showFullPage?: boolean;
}

export function NoConnectionCard({
  isWidget = false,
  showFullPage = false,
}: NoConnectionCardProps) {
  const styles = useStyles(Styles);
  return (
    <View testID="no-connection-card" style={isWidget && styles.widget}>
      {showFullPage ? (
        <DashboardCard>
          <CardBody style={[styles.body, isWidget && styles.fullHeight]}>
            <NoConnectionState showFullPage style={{ circle: styles.circle }} />
          </CardBody>
        </DashboardCard>
      ) : (
        <NoConnectionState style={{ circle: styles.circle }} />
      )}
    </View>
  );
}
