import { StyleSheet } from 'react-native';
import type { TotalizerProps } from '@/image_recognition/results/grouped/TotalizerProps';
import { TotalizerRow } from '@/image_recognition/results/grouped/TotalizerRow';
import { Card, CardBody } from '@/ui/components/cards/CardsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyLargeText, Headline6Text } from '@/ui/typography/TypographyIndex';

/** The heading of a first-level group. */
export function TotalizerCard({ title, value, subtitle, style, ...texts }: TotalizerProps) {
  return (
    <Card style={[styles.card, style]}>
      <CardBody style={styles.body}>
        <TotalizerRow
          {...texts}
          testID="totalizer-card-body-content"
          title={<Headline6Text color={Color.BLACK_800}>{title}</Headline6Text>}
          subtitle={<BodyLargeText color={Color.BLACK_500}>{subtitle}</BodyLargeText>}
          valueStyle={styles.value}
          value={
            value && (
              <Headline6Text align="right" color={Color.BLACK_800}>
                {value}
              </Headline6Text>
            )
          }
        />
      </CardBody>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderStyle: 'solid', shadowOpacity: 0.1, elevation: 1 },
  body: { paddingHorizontal: Spacing.LARGE },
  value: { maxWidth: '40%' },
});
