import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ModuleViewScreenTestIds } from '@/image_recognition/components/testIds';
import { ModuleBottomSheet } from '@/image_recognition/screens/moduleView/sheet/ModuleBottomSheet';
import { useModuleSheetToggle } from '@/image_recognition/screens/moduleView/useModuleSheetToggle';
import { ModuleImageViewer } from '@/image_recognition/screens/moduleView/viewer/ModuleImageViewer';
import { Color } from '@/ui/theme/Color';

/** Shows one photographed module at a time, with its validation status. */
export function ModuleViewScreen() {
  const { progress, sheetHeight, toggleSheet, showSheet } = useModuleSheetToggle();
  return (
    <SafeAreaView testID={ModuleViewScreenTestIds.rootView} style={styles.page}>
      <ModuleImageViewer
        progress={progress}
        sheetHeight={sheetHeight}
        onToggle={toggleSheet}
        onNavigate={showSheet}
      />
      <ModuleBottomSheet progress={progress} sheetHeight={sheetHeight} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.BLACK } });
