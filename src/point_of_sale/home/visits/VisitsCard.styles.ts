import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const choose = (light: string, dark: string) => (this.mode === 'light' ? light : dark);
    const text = choose(Color.BLACK, Color.BLACK_100);
    return StyleSheet.create({
      green: { color: choose(Color.GREEN_500, Color.GREEN_300) },
      blue: { color: choose(Color.BLUE_600, Color.BLUE_300) },
      yellow: { color: choose(Color.YELLOW_400, Color.YELLOW_200) },
      text: { color: text },
      section: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: Spacing.SMALL,
        marginBottom: Spacing.MEDIUM,
      },
      header: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
      },
      title: {
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 16,
        lineHeight: 20,
        color: choose(Color.TEAL_900, Color.BLACK_100),
      },
      chip: {
        flexShrink: 1,
        paddingVertical: 2,
        paddingHorizontal: 12,
        borderRadius: 4,
        backgroundColor: Color.BLUE_100,
      },
      body: { flexDirection: 'row', padding: Spacing.MEDIUM },
      chart: { width: '50%', alignItems: 'center', justifyContent: 'center' },
      legend: { width: '50%', justifyContent: 'center', gap: Spacing.SMALL },
      footer: {
        flexDirection: 'row',
        paddingVertical: Spacing.SMALL,
        paddingHorizontal: Spacing.MEDIUM,
        backgroundColor: Color.BLACK_75,
      },
      count: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
      countText: { flexShrink: 1 },
      bold: { fontFamily: ThemeFonts.OPEN_SANS_BOLD },
      goal: {
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 24,
        lineHeight: 32,
        textAlign: 'center',
        textTransform: 'uppercase',
        color: text,
      },
      frequency: {
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 8,
        lineHeight: 10,
        textAlign: 'center',
        textTransform: 'uppercase',
        color: text,
      },
    });
  }
}
