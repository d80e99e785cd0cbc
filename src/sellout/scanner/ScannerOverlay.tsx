import { StyleSheet, Text, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/sellout/scanner/scanner.styles';
import { useStyles } from '@/ui/theme/useStyles';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

/** Shows where to hold the code. */
export function ScannerOverlay() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <View style={styles.band} />
      <View style={styles.middle}>
        <View style={styles.side} />
        <View style={styles.frame}>
          <View style={styles.topLeft} />
          <View style={styles.topRight} />
          <View style={styles.bottomLeft} />
          <View style={styles.bottomRight} />
        </View>
        <View style={styles.side} />
      </View>
      <View style={styles.band}>
        <View style={styles.instruction}>
          <SubtitleSmallText align="center" color={styles.instructionText.color}>
            {t(Resources.SMART_TASKS_CODE_SCANNER_INSTRUCTION)}
          </SubtitleSmallText>
        </View>
        <Text style={styles.focus}>{t(Resources.SMART_TASKS_CODE_SCANNER_FOCUS)}</Text>
      </View>
    </View>
  );
}
