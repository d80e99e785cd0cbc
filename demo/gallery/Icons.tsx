import { StyleSheet, View } from 'react-native';
import * as icons from '@/ui/icons/ImageRecognitionIconsIndex';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { CaptionSmallText } from '@/ui/typography/TypographyIndex';
import { Section } from './Section';

const families = { Icons: icons, 'Icons by key: SvgIcon': SvgIcon };

export function Icons() {
  return Object.entries(families).map(([title, family]) => (
    <Section key={title} title={title}>
      {Object.entries(family).map(([name, Icon]) => (
        <View key={name} style={styles.cell}>
          <Icon width={32} height={32} color={Color.BLACK_800} />
          <CaptionSmallText align="center" color={Color.BLACK_500}>
            {name}
          </CaptionSmallText>
        </View>
      ))}
    </Section>
  ));
}

const styles = StyleSheet.create({
  cell: { width: 93, alignItems: 'center', gap: Spacing.EXTRA_SMALL },
});
