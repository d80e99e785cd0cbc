import { StyleSheet } from 'react-native';
import { widthPercentageToDP } from '@/image_recognition/components/screenScale';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      layer: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: Color.BACKDROP_COLOR,
      },
      box: {
        width: widthPercentageToDP('60%'),
        alignItems: 'center',
        gap: Spacing.SMALL,
        padding: Spacing.MEDIUM,
        paddingBottom: Spacing.SMALL,
        borderRadius: 4,
        backgroundColor: this.mode === 'dark' ? Color.DARK_BACKGROUND : Color.WHITE,
      },
      answers: { alignSelf: 'stretch', flexWrap: 'wrap' },
    });
  }
}
