import { StyleSheet, View } from 'react-native';
import type { TotalizerProps } from '@/image_recognition/results/grouped/TotalizerProps';
import { TotalizerTitle } from '@/image_recognition/results/grouped/TotalizerTitle';
import { Card, CardBody } from '@/ui/components/cards/CardsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import {
  BodySmallText,
  BodyLargeText,
  CustomText,
  Headline5Text,
} from '@/ui/typography/TypographyIndex';

/** The heading of a group inside a group. */
export function SecondLevelTotalizerCard({
  title,
  value,
  subtitle,
  description,
  tooltipMessage,
  style,
}: TotalizerProps) {
  return (
    <Card style={styles.card}>
      <CardBody style={[styles.body, style]}>
        <View
          testID="brand-share-body-content"
          style={[styles.row, !description && styles.centred]}
        >
          <View testID="title-view" style={styles.title}>
            <TotalizerTitle tooltipMessage={tooltipMessage}>
              <CustomText style={styles.titleText}>{title}</CustomText>
            </TotalizerTitle>
            <BodySmallText color={Color.BLACK_500}>{subtitle}</BodySmallText>
          </View>
          {value && (
            <View testID="value-view" style={styles.value}>
              <Headline5Text align="right" color={Color.BLUE_500}>
                {value}
              </Headline5Text>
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
  card: {
    marginBottom: Spacing.SMALL,
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
    shadowOpacity: 0,
    elevation: 0,
  },
  body: { borderLeftWidth: Spacing.EXTRA_SMALL },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.SMALL },
  centred: { alignItems: 'center' },
  title: { flexShrink: 1, gap: Spacing.MINIMAL },
  titleText: {
    fontFamily: ThemeFonts.OPEN_SANS_BOLD,
    fontSize: 14,
    lineHeight: 21,
    color: Color.BLACK_800,
  },
  // Wide enough for "100.00%".
  value: { minWidth: '30%' },
});
