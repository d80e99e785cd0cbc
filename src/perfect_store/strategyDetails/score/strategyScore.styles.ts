import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      heading: {
        flexShrink: 1,
        fontSize: 18,
        lineHeight: 20,
        fontWeight: '500',
        color: Color.BLACK_900,
      },

      pillarsHeader: {
        flexDirection: 'row',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
        paddingTop: Spacing.MEDIUM,
        paddingHorizontal: Spacing.MEDIUM,
      },
      pillarsDate: { flex: 1 },
      consolidatedLabel: { fontSize: 12, fontWeight: '700', color: colors.corporateBlack400 },
      strategyRow: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
        marginBottom: Spacing.SMALL,
      },
      strategyName: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
      scoreInfo: {
        flexDirection: 'row',
        alignItems: 'flex-end',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
      },
      // Lets a long name of the standing wrap instead of pushing the percentage away.
      points: { flexShrink: 1, alignItems: 'flex-end' },
      pointsLabel: { textAlign: 'right' },
      bonusArea: { marginTop: Spacing.SMALL },
      divider: { height: 1, marginVertical: Spacing.MEDIUM },
      bonusDivider: { backgroundColor: Color.BLACK_TRANSLUCID },
      pillarDivider: { backgroundColor: colors.strategySelectorDivider },

      pillar: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
      pillarColumn: { flex: 1 },
      pillarLabel: { fontSize: 12, lineHeight: 14, color: colors.corporateBlack900 },
      pillarFigures: {
        flexDirection: 'row',
        justifyContent: 'space-between',
        paddingHorizontal: Spacing.SMALL,
      },
      pillarFigure: { fontSize: 14, fontWeight: '700', color: colors.cardFooterText },

      rule: {
        flexDirection: 'row',
        alignItems: 'flex-end',
        gap: Spacing.SMALL,
        marginBottom: Spacing.SMALL,
      },
      ruleText: {
        flexShrink: 1,
        fontSize: 12,
        lineHeight: 15,
        fontWeight: '400',
        color: colors.corporateBlack500,
      },
      boldRuleText: { fontWeight: '700', color: colors.scoreRuleBoldText },

      historyRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
      historyTitle: { flex: 1 },
    });
  }
}
