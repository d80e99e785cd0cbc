import { View } from 'react-native';
import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';
import { EmptyDataCard } from '@/point_of_sale/home/cards/EmptyDataCard';
import { NoConnectionCard } from '@/point_of_sale/home/cards/NoConnectionCard';
import { Styles } from '@/point_of_sale/perfectStoreWidget/PerfectStoreWidget.styles';
import { StoreErrorIcon } from '@/point_of_sale/perfectStoreWidget/StoreErrorIcon';
import { StrategyCardsRow } from '@/point_of_sale/perfectStoreWidget/StrategyCardsRow';
import { Card } from '@/ui/components/cards/Card';
import { useReachability } from '@/ui/hooks/useReachability';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

interface PerfectStoreWidgetStrategiesProps {
  strategiesList: ScreenState<StrategyListItem[]>;
  isInsideNativeScreen?: boolean;
  onCardClick: (employeeId: number, strategyId: number) => void;
}

export function PerfectStoreWidgetStrategies({
  strategiesList,
  isInsideNativeScreen = false,
  onCardClick,
}: PerfectStoreWidgetStrategiesProps) {
  const styles = useStyles(Styles);
  const isReachable = useReachability();

  // Old scores could be taken for today's, so none are shown offline.
  if (isReachable === false) {
    return <NoConnectionCard isWidget showFullPage={isInsideNativeScreen} />;
  }
  switch (strategiesList.state) {
    case ScreenStates.LOADING:
      return (
        <Card style={styles.card}>
          <LoadingState showFullPage={isInsideNativeScreen} style={styles.transparent} />
        </Card>
      );
    case ScreenStates.EMPTY:
      return (
        <View style={styles.card}>
          <EmptyDataCard isWidget={isInsideNativeScreen} />
        </View>
      );
    case ScreenStates.DATA:
      return (
        <StrategyCardsRow
          strategies={strategiesList.data}
          isInsideNativeScreen={isInsideNativeScreen}
          onCardClick={onCardClick}
        />
      );
    default:
      return (
        <ErrorState
          fullpage={isInsideNativeScreen}
          style={{ circle: styles.transparent }}
          Icon={
            <StoreErrorIcon
              width={48}
              height={48}
              colors={{ body: Color.BLACK_300, cross: Color.BLACK_300 }}
            />
          }
        />
      );
  }
}
