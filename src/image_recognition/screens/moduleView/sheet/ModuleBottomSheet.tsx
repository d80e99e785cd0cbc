import { useCallback, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { Resources } from '@/i18n/Resources';
import { DeletionConfirmationBottomSheet } from '@/image_recognition/components/dialogs/DeletionConfirmationBottomSheet';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';
import { ModuleViewScreenTestIds } from '@/image_recognition/components/testIds';
import { mockData } from '@/image_recognition/screens/moduleView/mockData';
import { Footer } from '@/image_recognition/screens/moduleView/sheet/Footer';
import { ModuleMetadataBar } from '@/image_recognition/screens/moduleView/sheet/ModuleMetadataBar';
import { ModuleValidationStatus } from '@/image_recognition/screens/moduleView/sheet/ModuleValidationStatus';
import { useModuleBottomSheet } from '@/image_recognition/screens/moduleView/sheet/useModuleBottomSheet';
import { Color } from '@/ui/theme/Color';

interface ModuleBottomSheetProps {
  progress: SharedValue<number>;
  sheetHeight: SharedValue<number>;
}

export function ModuleBottomSheet({ progress, sheetHeight }: ModuleBottomSheetProps) {
  const { t } = useTranslation();
  const { animatedStyle, onLayout } = useModuleBottomSheet({ progress, sheetHeight });
  const { ref, onDelete, onCancel, onConfirm } = useModuleDeleteBottomSheet();
  const { metadataBar, status, footer } = mockData;

  return (
    <Animated.View
      testID={ModuleViewScreenTestIds.moduleBottomSheetContainer}
      style={[styles.sheet, animatedStyle]}
      onLayout={onLayout}
    >
      <ModuleMetadataBar {...metadataBar} />
      <ModuleValidationStatus {...status} />
      <Footer onDelete={onDelete} onRecapture={footer.onRecapture} />
      <DeletionConfirmationBottomSheet
        ref={ref}
        title={t(Resources.RI_MODULE_VIEW_DELETE_TITLE)}
        subtitle={t(Resources.RI_MODULE_VIEW_DELETE_SUBTITLE, {
          moduleNumber: metadataBar.moduleIndex,
        })}
        onCancel={onCancel}
        onConfirm={onConfirm}
      />
    </Animated.View>
  );
}

/** Asks before deleting a module. Both answers only close the question: sample modules stay. */
function useModuleDeleteBottomSheet() {
  const ref = useRef<SheetControl>(null);
  const onDelete = useCallback(() => ref.current?.present(), []);
  return { ref, onDelete, onCancel: keepModule, onConfirm: keepModule };
}

const keepModule = async (): Promise<void> => {};

const styles = StyleSheet.create({
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: Color.WHITE },
});
