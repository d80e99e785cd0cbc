import type { ReactNode } from 'react';
import { FlatList, RefreshControl, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ServiceId } from '@/agreements/api/agreementRecords';
import { NoOpenTasks } from '@/agreements/tasks/NoOpenTasks';
import { TaskCard } from '@/agreements/tasks/TaskCard';
import { NativeEventType } from '@/services/host/NativeEventType';
import { useEvent } from '@/ui/hooks/useEvent';
import { FetchError } from '@/ui/screenStates/FetchError';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';
import { Spacing } from '@/ui/theme/Spacing';

interface TaskRow {
  id: ServiceId;
  title: string;
  quantity?: number;
  onPress: () => void;
}

interface TaskScreenProps {
  state: ScreenStates;
  rows: TaskRow[];
  isLoading: boolean;
  refresh: () => void;
}

/** The frame of both task screens, refreshed when a survey is submitted in the host. */
export function TaskScreen({ state, rows, isLoading, refresh }: TaskScreenProps) {
  useEvent(NativeEventType.SUBMITTED_SURVEY_EVENT, refresh);

  const content: Partial<Record<ScreenStates, ReactNode>> = {
    [ScreenStates.LOADING]: <LoadingState showFullPage />,
    [ScreenStates.ERROR]: <FetchError onRetry={refresh} />,
    [ScreenStates.EMPTY]: <NoOpenTasks />,
    [ScreenStates.DATA]: (
      <FlatList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <TaskCard {...item} />}
        contentContainerStyle={styles.listContentContainer}
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={refresh} />}
      />
    ),
  };
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.container}>
      {content[state]}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  listContentContainer: { padding: Spacing.MEDIUM },
});
