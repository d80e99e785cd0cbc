import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { FlatList, ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AgreementDetailsSheet } from '@/agreements/details/AgreementDetailsSheet';
import { AgreementsEmptyState } from '@/agreements/list/AgreementsEmptyState';
import { AgreementsListHeader } from '@/agreements/list/AgreementsListHeader';
import { AgreementsPosCard } from '@/agreements/list/AgreementsPosCard';
import { Styles } from '@/agreements/list/AgreementsScreen.styles';
import { AgreementsSortOptions } from '@/agreements/list/AgreementsSortOptions';
import { useAgreementsList } from '@/agreements/list/useAgreementsList';
import { Resources } from '@/i18n/Resources';
import { NothingFound } from '@/ui/components/NothingFound';
import { SlideUpModal } from '@/ui/components/SlideUpModal';
import { FetchError } from '@/ui/screenStates/FetchError';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface NoAgreementsProps {
  state: ScreenStates;
  searchValue: string;
  onRetry: () => void;
}

function NoAgreements({ state, searchValue, onRetry }: NoAgreementsProps) {
  if (state === ScreenStates.LOADING) return <LoadingState showFullPage={false} />;
  if (state === ScreenStates.ERROR) return <FetchError onRetry={onRetry} />;
  return searchValue ? <NothingFound searchValue={searchValue} /> : <AgreementsEmptyState />;
}

/** The commercial agreements of the day's points of sale. */
export function AgreementsScreen() {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const styles = useStyles(Styles);
  const { states, actions } = useAgreementsList();
  // The sheets are windows: they would cover the screen that opens over this one.
  const isFocused = useIsFocused();

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      <FlatList
        testID="filtered-agreements-list"
        data={states.filteredData}
        keyExtractor={({ pdvName }, position) => `${pdvName}-${position}`}
        renderItem={({ item }) => (
          <AgreementsPosCard pos={item} onAgreementPress={actions.handleChangeModalDetail} />
        )}
        ListHeaderComponent={
          <AgreementsListHeader
            filterText={states.filterText}
            setFilterText={actions.setFilterText}
            onSortPress={actions.handleChangeSortModalVisibility}
          />
        }
        ListEmptyComponent={
          <NoAgreements
            state={states.listState}
            searchValue={states.filterText}
            onRetry={actions.loadAgain}
          />
        }
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      />
      <SlideUpModal
        isVisible={states.sortModalIsVisible && isFocused}
        onClose={actions.handleChangeSortModalVisibility}
        overlayStyle={styles.backdrop}
      >
        <ScrollView contentContainerStyle={styles.sortSheet}>
          <SubtitleSmallText color={colors.textColor}>
            {t(Resources.COMMERCIAL_AGREEMENTS_SORT_BY_LABEL)}
          </SubtitleSmallText>
          <AgreementsSortOptions
            selected={states.selectedFilter}
            onSelect={actions.handleSelectedFilter}
          />
        </ScrollView>
      </SlideUpModal>
      <AgreementDetailsSheet
        selectedAgreement={states.selectedAgreement}
        isVisible={states.detailsModalIsVisible && isFocused}
        onClose={() => actions.handleChangeModalDetail()}
      />
    </SafeAreaView>
  );
}
