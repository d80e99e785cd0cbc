import { StyleSheet } from 'react-native';
import type { TotalizerProps } from '@/image_recognition/results/grouped/TotalizerProps';
import { TotalizerRow } from '@/image_recognition/results/grouped/TotalizerRow';
import { Card, CardBody } from '@/ui/components/cards/CardsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { BodySmallText, CustomText, Headline5Text } from '@/ui/typography/TypographyIndex';

/** The heading of a group inside a group. */
export function SecondLevelTotalizerCard({
  title,
  value,
  subtitle,
  style,
  ...texts
}: TotalizerProps) {
  return (
    <Card style={styles.card}>
      <CardBody style={[styles.body, style]}>
        <TotalizerRow
          {...texts}
          testID="brand-share-body-content"
          title={<CustomText style={styles.title}>{title}</CustomText>}
          subtitle={<BodySmallText color={Color.BLACK_500}>{subtitle}</BodySmallText>}
          valueStyle={styles.value}
          value={
            value && (
              <Headline5Text align="right" color={Color.BLUE_500}>
                {value}
              </Headline5Text>
            )
          }
        />
      </CardBody>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: Spacing.SMALL,
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
    shadowOpacity: 0,
    elevation: 0,
  },
  body: { borderLeftWidth: Spacing.EXTRA_SMALL },
  title: {
    fontFamily: ThemeFonts.OPEN_SANS_BOLD,
    fontSize: 14,
    lineHeight: 21,
    color: Color.BLACK_800,
  },
  // "100.00%" must fit.
  value: { minWidth: '30%' },
});
