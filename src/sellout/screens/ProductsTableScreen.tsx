import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { useCheckInPos } from '@/point_of_sale/home/state/useCheckInPos';
import { AlertBottomSheet } from '@/sellout/alerts/AlertBottomSheet';
import { AlertFilterToggle } from '@/sellout/alerts/AlertFilterToggle';
import { ProductAlertProvider } from '@/sellout/alerts/ProductAlertProvider';
import { getUpdatedOnText } from '@/sellout/getUpdatedOnText';
import { GlossaryList } from '@/sellout/groupBy/GlossaryList';
import { GroupBySelector, type ViewMode } from '@/sellout/groupBy/GroupBySelector';
import { NoSelloutData } from '@/sellout/NoSelloutData';
import { CodeScanner } from '@/sellout/scanner/CodeScanner';
import { styles } from '@/sellout/screens/ProductsTableScreen.styles';
import { ShownProducts } from '@/sellout/screens/ShownProducts';
import { useProductsScreen } from '@/sellout/screens/useProductsScreen';
import { sheetBackdrop } from '@/sellout/sheetBackdrop';
import { ClearableSearchInput } from '@/ui/components/ClearableSearchInput';
import { SlideUpModal } from '@/ui/components/SlideUpModal';
import { Touchable } from '@/ui/components/Touchable';
import { Filter, QuestionCircleIcon } from '@/ui/icons/IconsIndex';
import { FetchError } from '@/ui/screenStates/FetchError';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { Color } from '@/ui/theme/Color';
import {
  BodyInvertText,
  BodyLargeInvertText,
  BodySmallText,
} from '@/ui/typography/TypographyIndex';

/** Keeps a second tap from turning back a sheet that is just opening or closing. */
const when = (isUseful: boolean, changeSheet: () => void) => () => {
  if (isUseful) changeSheet();
};

/** Everything that a shop sells, as cards or as tables. */
export function ProductsTableScreen() {
  const { t } = useTranslation();
  const [viewMode, setViewMode] = useState<ViewMode>('CARD');
  const checkInPos = useCheckInPos();
  const screen = useProductsScreen();
  const { config, searchValue, selectedFilter } = screen;
  if (screen.isLoading) return <LoadingState />;
  if (screen.hasFailed) return <FetchError onRetry={screen.loadAgain} />;
  if (screen.isEmpty) return <NoSelloutData />;

  const { sortModalIsVisible, showGlossary } = screen;
  const openGrouping = when(!sortModalIsVisible, screen.handleChangeSortModalVisibility);
  const closeGrouping = when(sortModalIsVisible, screen.handleChangeSortModalVisibility);
  const openGlossary = when(!showGlossary, screen.handleChangeGlossary);
  const closeGlossary = when(showGlossary, screen.handleChangeGlossary);
  return (
    <ProductAlertProvider>
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
        <View testID="last-extraction-view" style={styles.extraction}>
          <View style={styles.extractionText}>
            <BodySmallText testID="last-extraction-text" color={Color.BLACK_400}>
              {getUpdatedOnText(t, config?.lastExtractionTime)}
            </BodySmallText>
          </View>
          {config?.glossary && (
            <Touchable accessibilityLabel={t(Resources.SELLOUT_GLOSSARY)} onPress={openGlossary}>
              <QuestionCircleIcon color={Color.BLUE_500} />
            </Touchable>
          )}
        </View>
        <View style={styles.search}>
          <View style={styles.searchInput}>
            <ClearableSearchInput
              value={searchValue}
              placeholder={t(Resources.SELLOUT_SEACH_NAME_EAN)}
              onSearch={screen.setSearchValue}
            />
          </View>
          <CodeScanner onScanned={({ value }) => screen.setSearchValue(value)} />
        </View>
        <View style={styles.grouping}>
          {checkInPos && <AlertFilterToggle />}
          <Touchable testID="group-by-button" style={styles.groupBy} onPress={openGrouping}>
            <Filter width={20} height={20} color={Color.BLUE_500} />
            <BodyInvertText color={Color.BLUE_500}>{t(Resources.SELLOUT_GROUP_BY)}</BodyInvertText>
          </Touchable>
        </View>
        <ShownProducts
          viewMode={viewMode}
          groupedData={screen.groupedData}
          lastExtractionTime={config?.lastExtractionTime}
          selectedFilter={selectedFilter}
          searchValue={screen.appliedSearch}
        />
        <SlideUpModal
          autoHeight
          isVisible={sortModalIsVisible}
          overlayStyle={sheetBackdrop}
          onClose={closeGrouping}
        >
          <GroupBySelector
            selectedFilter={selectedFilter}
            setSelectedFilter={screen.handleSelectedFilter}
            viewMode={viewMode}
            setViewMode={setViewMode}
            onClose={closeGrouping}
          />
        </SlideUpModal>
        <SlideUpModal
          autoHeight
          isVisible={showGlossary}
          overlayStyle={sheetBackdrop}
          onClose={closeGlossary}
        >
          <View style={styles.glossaryTitle}>
            <BodyLargeInvertText>{t(Resources.SELLOUT_GLOSSARY)}</BodyLargeInvertText>
          </View>
          <GlossaryList data={config?.glossary ?? []} />
        </SlideUpModal>
        <AlertBottomSheet />
      </SafeAreaView>
    </ProductAlertProvider>
  );
}
