import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, RefreshControl, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ServiceId } from '@/agreements/api/agreementRecords';
import { LoadError } from '@/agreements/components/LoadError';
import { StateWithButton } from '@/agreements/components/StateWithButton';
import { TaskCard } from '@/agreements/tasks/TaskCard';
import { Resources } from '@/i18n/Resources';
import { NativeEventType } from '@/services/host/NativeEventType';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { useEvent } from '@/ui/hooks/useEvent';
import { EmptyState } from '@/ui/screenStates/EmptyState';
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
  const { t } = useTranslation();
  const navigation = useNavigation();
  useEvent(NativeEventType.SUBMITTED_SURVEY_EVENT, refresh);

  const content: Partial<Record<ScreenStates, ReactNode>> = {
    [ScreenStates.LOADING]: <LoadingState showFullPage />,
    [ScreenStates.ERROR]: <LoadError onRetry={refresh} />,
    [ScreenStates.EMPTY]: (
      <StateWithButton label={t(Resources.BACK)} onPress={() => goBackOrLeave(navigation)}>
        <EmptyState
          title={t(Resources.RI_SURVEY_WARNING_TITLE)}
          description={t(Resources.COMMERCIAL_AGREEMENTS_NO_OPEN_TASKS)}
        />
      </StateWithButton>
    ),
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
