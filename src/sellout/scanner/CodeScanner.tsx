import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/sellout/scanner/scanner.styles';
import { ScannerModal } from '@/sellout/scanner/ScannerModal';
import {
  useCodeScannerLogic,
  type CodeScannerOptions,
} from '@/sellout/scanner/useCodeScannerLogic';
import { Touchable } from '@/ui/components/Touchable';
import { BarCodeScanner } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';

interface CodeScannerProps extends CodeScannerOptions {
  buttonStyle?: StyleProp<ViewStyle>;
}

/** A button that opens the camera and hands on the code that it reads. */
export function CodeScanner({ buttonStyle, ...options }: CodeScannerProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { open, onOpen, onClose, cameraView } = useCodeScannerLogic(options);
  return (
    <>
      <Touchable
        testID="code-scanner-button"
        accessibilityLabel={t(Resources.SMART_TASKS_CODE_SCANNER_INSTRUCTION)}
        style={[styles.button, buttonStyle]}
        onPress={onOpen}
      >
        <BarCodeScanner color={Color.BLUE_500} />
      </Touchable>
      <ScannerModal open={open} onClose={onClose} cameraView={cameraView} />
    </>
  );
}
