import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator, Text, Vibration, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import type { CameraDevice, CodeType, ReadCode } from '@/platform/camera/CameraSource';
import { CodeReaderView } from '@/platform/camera/CodeReaderView';
import { Styles } from '@/sellout/scanner/scanner.styles';
import { ScannerOverlay } from '@/sellout/scanner/ScannerOverlay';
import { useScannerCamera } from '@/sellout/scanner/useScannerCamera';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';

export interface CodeScannerOptions {
  onScanned?: (code: { value: string; type: string }) => void;
  codeTypes?: CodeType[];
  /** Closes the scanner after the first code. */
  captureOnce?: boolean;
  vibration?: boolean;
  cameraPosition?: CameraDevice['position'];
}

const CODE_TYPES: CodeType[] = ['qr', 'ean-13', 'code-128'];
const VIBRATION_MS = 50;

export function useCodeScannerLogic({
  onScanned,
  codeTypes = CODE_TYPES,
  captureOnce = true,
  vibration = true,
  cameraPosition = 'back',
}: CodeScannerOptions) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const [open, setOpen] = useState(false);
  const { device, permission, requestPermission, grantPermission } = useScannerCamera(
    cameraPosition,
    open,
  );

  // Not a state: the camera may read the code again before a new state would be known.
  const isCaptured = useRef(false);
  useEffect(() => {
    if (!open) return;
    isCaptured.current = false;
    if (permission === 'not-determined') void requestPermission();
  }, [open, permission, requestPermission]);

  const acceptCode = ([code]: Partial<ReadCode>[]) => {
    if (!code || (captureOnce && isCaptured.current)) return;
    isCaptured.current = true;
    if (vibration) Vibration.vibrate(VIBRATION_MS);
    onScanned?.({ value: code.value ?? '', type: code.type ?? '' });
    if (captureOnce) setOpen(false);
  };

  let cameraView: ReactNode;
  if (!device) {
    cameraView = (
      <View style={styles.notice}>
        <ActivityIndicator size="large" color="#ffffff" />
      </View>
    );
  } else if (permission !== 'granted') {
    cameraView = (
      <View style={styles.notice}>
        <Text style={styles.noticeText}>
          {t(Resources.SMART_TASKS_CODE_SCANNER_PERMISSION_TITLE)}
        </Text>
        <Touchable style={styles.grant} onPress={grantPermission}>
          <Text style={styles.grantText}>
            {t(Resources.SMART_TASKS_CODE_SCANNER_PERMISSION_BUTTON)}
          </Text>
        </Touchable>
      </View>
    );
  } else {
    cameraView = (
      <View style={styles.camera}>
        <CodeReaderView
          device={device}
          isActive={open}
          codeTypes={codeTypes}
          onCodesRead={acceptCode}
          style={styles.camera}
        />
        <ScannerOverlay />
      </View>
    );
  }
  return { open, onOpen: () => setOpen(true), onClose: () => setOpen(false), cameraView };
}
