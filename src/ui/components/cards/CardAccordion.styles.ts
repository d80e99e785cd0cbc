import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      headerRow: { height: 56, alignItems: 'center', backgroundColor: Color.WHITE },
      footerRow: { height: 40 },
      disabledFooterText: { color: this.theme.colors.corporateBlack400 },
      // A long label must leave room for the chevron.
      label: { flexShrink: 1 },
      frame: { overflow: 'hidden' },
      // With an absolute position, the content keeps its full height while the frame is smaller.
      content: { position: 'absolute', width: '100%' },
    });
  }
}
