import { StyleSheet, Text } from 'react-native';
import { withColon } from '@/i18n/withColon';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface LabelledTextProps {
  label: string;
  text: string;
  testID?: string;
}

/** A bold label before its value, on one line as long as there is room. */
export function LabelledText({ label, text, testID }: LabelledTextProps) {
  const { colors } = useTheme().theme;
  return (
    <BodyText testID={testID} color={colors.textColor}>
      <Text style={styles.label}>{`${withColon(label)} `}</Text>
      {text}
    </BodyText>
  );
}

const styles = StyleSheet.create({ label: { fontFamily: ThemeFonts.OPEN_SANS_BOLD } });
