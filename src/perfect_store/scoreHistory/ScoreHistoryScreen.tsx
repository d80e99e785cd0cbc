import { RefreshControl } from 'react-native';
import { ScoreHistoryDataScreen } from '@/perfect_store/scoreHistory/ScoreHistoryDataScreen';
import { useScoreHistoryScreen } from '@/perfect_store/scoreHistory/useScoreHistoryScreen';
import { ScreenStateFactory } from '@/ui/screenStates/ScreenStateFactory';

export function ScoreHistoryScreen() {
  const { result, refresh, openScore } = useScoreHistoryScreen();
  return (
    <ScreenStateFactory
      screenState={result}
      stateDataHandler={(scores) => (
        <ScoreHistoryDataScreen
          data={scores}
          // The list gives way to the loading view, so its own spinner never shows.
          refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
          onHistorySelected={openScore}
        />
      )}
    />
  );
}
