import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding } from '@/ui/theme/StylesFactory';

const TOP_LAYER = 9999;
const OPTION_HEIGHT = 50;
/** Half an option at the end shows that the list can be scrolled. */
const SHOWN_OPTIONS = 4.5;

export const styles = StyleSheet.create({
  onTop: { zIndex: TOP_LAYER },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Spacing.MASSIVE,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Color.GRAY_LIGHT_200,
    backgroundColor: Color.GRAY_LIGHT_200,
    ...padding(Spacing.SMALL, Spacing.REGULAR),
  },
  boxOpen: { borderColor: Color.BLUE_500, backgroundColor: Color.BLUE_100 },
  boxText: { flex: 1 },
  list: {
    maxHeight: OPTION_HEIGHT * SHOWN_OPTIONS,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Color.BLUE_500,
    backgroundColor: Color.WHITE,
  },
  overlay: { position: 'absolute', top: '100%', left: 0, right: 0 },
  option: {
    justifyContent: 'center',
    height: OPTION_HEIGHT,
    paddingHorizontal: Spacing.REGULAR,
  },
  optionChosen: { backgroundColor: Color.GRAY_LIGHT_300 },
});
