import { StyleSheet, Text } from 'react-native';
import { parseHtml } from '@/ui/components/HTMLViewerDialog/parseHtml';
import { Row } from '@/ui/components/Row';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText } from '@/ui/typography/TypographyIndex';

/** Draws a notice's mark-up as text. */
export function HtmlView({ html }: { html: string }) {
  const { textColor } = useTheme().theme.colors;
  return parseHtml(html).map(({ texts, align, depth, hasBullet }, position) => (
    <Row key={position} style={[styles.paragraph, { marginLeft: depth * Spacing.MEDIUM }]}>
      {hasBullet && (
        <BodyText color={textColor} style={styles.bullet}>
          •
        </BodyText>
      )}
      <BodyText color={textColor} align={align} style={styles.text}>
        {texts.map(({ text, isBold, color }, index) => (
          <Text key={index} style={[isBold && styles.bold, color !== undefined && { color }]}>
            {text}
          </Text>
        ))}
      </BodyText>
    </Row>
  ));
}

const styles = StyleSheet.create({
  paragraph: { marginBottom: Spacing.SMALL },
  /** Puts the bullet into the paragraph's left margin. */
  bullet: { flexShrink: 0, width: Spacing.MEDIUM, marginLeft: -Spacing.MEDIUM },
  text: { flexShrink: 1 },
  bold: { fontFamily: ThemeFonts.OPEN_SANS_BOLD },
});
