import { StyleSheet, View } from 'react-native';
import * as icons from '@/ui/icons/ImageRecognitionIconsIndex';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { size } from '@/ui/theme/StylesFactory';
import { CaptionSmallText } from '@/ui/typography/TypographyIndex';
import { breakName } from './breakName';
import { Section } from './Section';

const families = { Icons: icons, 'Icons by key: SvgIcon': SvgIcon };

/** A width at which three cells fit side by side on a phone. */
const CELL_WIDTH = 93;

/** The sizes of icons that don't scale as a whole. */
const OWN_SIZES: Record<string, ReturnType<typeof size>> = {
  DotsVertical: size(40, 40),
  InternetWarning: size(135, 95),
};

export function Icons() {
  return Object.entries(families).map(([title, family]) => (
    <Section key={title} title={title}>
      {Object.entries(family).map(([name, Icon]) => {
        const iconSize = OWN_SIZES[name] ?? size(32, 32);
        const width = Math.max(iconSize.width + 2 * Spacing.SMALL, CELL_WIDTH);
        return (
          <View key={name} style={[styles.cell, { width }]}>
            <View style={styles.tile}>
              <Icon {...iconSize} color={Color.BLACK_800} />
            </View>
            <CaptionSmallText align="center" color={Color.BLACK_500}>
              {breakName(name)}
            </CaptionSmallText>
          </View>
        );
      })}
    </Section>
  ));
}

const styles = StyleSheet.create({
  cell: { gap: Spacing.EXTRA_SMALL },
  // The grey background makes white icons visible.
  tile: {
    alignSelf: 'center',
    padding: Spacing.SMALL,
    borderRadius: Spacing.SMALL,
    backgroundColor: Color.BLACK_75,
  },
});
