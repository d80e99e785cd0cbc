import { FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { verticalScale } from '@/image_recognition/components/screenScale';
import {
  DeletePriceDialog,
  DiscardFormChangesDialog,
} from '@/image_recognition/results/details/detailsDialogs';
import { ResultForm } from '@/image_recognition/results/details/form/ResultForm';
import { StickyHeader } from '@/image_recognition/results/details/StickyHeader';
import { useResultDetailsScreen } from '@/image_recognition/results/details/useResultDetailsScreen';
import { keyboardAware } from '@/platform/keyboardAware';
import { isIOS } from '@/platform/os';
import { Color } from '@/ui/theme/Color';

/** Shows one recognised product, which the promoter may correct. */
export function ResultDetailsScreen() {
  const { methods, result, hasFormChanged, discardDialog, deletePriceDialog, onSubmit, onClose } =
    useResultDetailsScreen();
  return (
    <keyboardAware.Provider>
      <FormProvider {...methods}>
        <SafeAreaView style={styles.screen}>
          <StickyHeader resultName={result.name} resultEan={result.ean} onCancel={onClose} />
          <keyboardAware.ScrollView
            bottomOffset={verticalScale(isIOS() ? 70 : 60)}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            <ResultForm
              result={result}
              isSaveDisabled={!hasFormChanged}
              onSubmit={onSubmit}
              onClose={onClose}
              onDeletePriceItem={deletePriceDialog.open}
            />
          </keyboardAware.ScrollView>
        </SafeAreaView>
        <DiscardFormChangesDialog {...discardDialog} />
        <DeletePriceDialog {...deletePriceDialog} />
      </FormProvider>
    </keyboardAware.Provider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BACKGROUND },
  content: { flexGrow: 1 },
});
