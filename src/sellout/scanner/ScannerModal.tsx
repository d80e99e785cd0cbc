import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/sellout/scanner/scanner.styles';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';

interface ScannerModalProps {
  open: boolean;
  onClose: () => void;
  cameraView: ReactNode;
}

export function ScannerModal({ open, onClose, cameraView }: ScannerModalProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <ModalWindow
      visible={open}
      animationType="slide"
      statusBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onClose}
    >
      <View style={styles.window}>
        <Touchable accessibilityLabel={t(Resources.CANCEL)} style={styles.close} onPress={onClose}>
          <Text style={styles.closeSign}>✕</Text>
        </Touchable>
        {cameraView}
      </View>
    </ModalWindow>
  );
}
