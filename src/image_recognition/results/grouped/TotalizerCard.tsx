import { StyleSheet, View } from 'react-native';
import type { TotalizerProps } from '@/image_recognition/results/grouped/TotalizerProps';
import { TotalizerTitle } from '@/image_recognition/results/grouped/TotalizerTitle';
import { Card, CardBody } from '@/ui/components/cards/CardsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyLargeText, Headline6Text } from '@/ui/typography/TypographyIndex';

/** The heading of a first-level group. */
export function TotalizerCard({
  title,
  value,
  subtitle,
  description,
  tooltipMessage,
  style,
}: TotalizerProps) {
  return (
    <Card style={[styles.card, style]}>
      <CardBody style={styles.body}>
        <View
          testID="totalizer-card-body-content"
          style={[styles.row, !description && styles.centred]}
        >
          <View testID="title-view" style={styles.title}>
            <TotalizerTitle tooltipMessage={tooltipMessage}>
              <Headline6Text color={Color.BLACK_800}>{title}</Headline6Text>
            </TotalizerTitle>
            <BodyLargeText color={Color.BLACK_500}>{subtitle}</BodyLargeText>
          </View>
          {value && (
            <View testID="value-view" style={styles.value}>
              <Headline6Text align="right" color={Color.BLACK_800}>
                {value}
              </Headline6Text>
              {description && (
                <BodyLargeText align="right" color={Color.BLACK_500}>
                  {description}
                </BodyLargeText>
              )}
            </View>
          )}
        </View>
      </CardBody>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderStyle: 'solid', shadowOpacity: 0.1, elevation: 1 },
  body: { paddingHorizontal: Spacing.LARGE },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.SMALL },
  centred: { alignItems: 'center' },
  title: { flexShrink: 1, gap: Spacing.MINIMAL },
  value: { maxWidth: '40%' },
});
