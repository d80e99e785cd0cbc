import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      card: { paddingTop: Spacing.LARGE, backgroundColor: colors.scoreCardContainer },
      disabledCard: { backgroundColor: colors.disabledPillarScoreCard },
      content: { paddingHorizontal: Spacing.MEDIUM },

      titleRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 20 },
      stripe: {
        alignSelf: 'stretch',
        height: 'auto',
        marginLeft: 0,
        backgroundColor: colors.carefulBlue600,
      },
      disabledStripe: { backgroundColor: colors.disabledPillarScoreCardFraction },
      title: {
        flexShrink: 1,
        fontSize: 21,
        fontWeight: '500',
        color: colors.scoreCardContainerTextPrimary,
      },
      disabledTitle: { color: colors.scoreCardContainerTextSecondary },

      values: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
      points: { flexDirection: 'row', alignItems: 'baseline' },
      figure: {
        fontSize: 34,
        fontWeight: '700',
        color: colors.scoreCardContainerTextSecondary,
      },
      // The large font's box is higher than its digits: this puts them on one line with the points.
      percentage: { transform: [{ translateY: 4 }] },
      maximum: { fontSize: 24 },

      bottomContent: { overflow: 'hidden' },
      labels: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.SMALL },
      label: {
        flexShrink: 1,
        fontSize: 11,
        fontWeight: '700',
        textTransform: 'uppercase',
        color: colors.scoreCardContainerTextSecondary,
      },
      track: { marginTop: Spacing.SMALL, backgroundColor: colors.carefulBlue800 },
      disabledTrack: { backgroundColor: colors.disabledPillarScoreCardProgressbar },

      bonus: {
        minHeight: 32,
        marginTop: 10,
        paddingHorizontal: Spacing.MEDIUM,
        backgroundColor: Color.BLUE_100,
      },
    });
  }
}
