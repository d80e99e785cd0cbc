import { useMemo, type ComponentProps } from 'react';
import { SectionList, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getScoreSections } from '@/perfect_store/scoreHistory/getScoreSections';
import type { HistoryScore } from '@/perfect_store/scoreHistory/ScoreHistory';
import { styles } from '@/perfect_store/scoreHistory/scoreHistory.styles';
import { ScoreHistoryCard } from '@/perfect_store/scoreHistory/ScoreHistoryCard';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { useTheme } from '@/ui/theme/useTheme';
import { RobotoSmallBoldText } from '@/ui/typography/TypographyIndex';

interface ScoreHistoryDataScreenProps {
  data: HistoryScore[];
  refreshControl: ComponentProps<typeof SectionList>['refreshControl'];
  /** Called with the score's date and whether there is a newer score. */
  onHistorySelected: (date: string, isOlder: boolean) => void;
}

export function ScoreHistoryDataScreen({
  data,
  refreshControl,
  onHistorySelected,
}: ScoreHistoryDataScreenProps) {
  const { theme } = useTheme();
  const sections = useMemo(() => getScoreSections(data), [data]);
  return (
    <SafeAreaView
      edges={['left', 'right', 'bottom']}
      style={[styles.screen, { backgroundColor: theme.colors.layoutBackgroundColor }]}
    >
      <SectionList
        sections={sections}
        keyExtractor={({ standingId }, position) => `${standingId}-${position}`}
        contentContainerStyle={styles.list}
        stickySectionHeadersEnabled={false}
        refreshControl={refreshControl}
        renderSectionHeader={({ section }) => (
          <View style={styles.sectionHeader}>
            <RobotoSmallBoldText color={Color.BLACK_400}>{section.title}</RobotoSmallBoldText>
          </View>
        )}
        renderItem={({ item, index, section }) => (
          <Touchable
            testID="score-history-card-touchable"
            accessibilityRole="button"
            onPress={() => onHistorySelected(item.date, section.index > 0 || index > 0)}
          >
            <ScoreHistoryCard historyScore={item} />
          </Touchable>
        )}
      />
    </SafeAreaView>
  );
}
