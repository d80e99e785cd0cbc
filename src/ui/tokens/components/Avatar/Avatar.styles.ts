import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

const SIDE = 48;

export const createStyles = ({ colors, borderRadii }: TokenTheme) =>
  StyleSheet.create({
    box: { width: SIDE, height: SIDE },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIDE,
      height: SIDE,
      borderWidth: 1,
      borderRadius: borderRadii.full,
      overflow: 'hidden',
    },
    placeholder: {
      borderColor: colors.borderSecondary,
      backgroundColor: colors.backgroundTertiary,
    },
    picture: { borderColor: 'rgba(0,0,0,0.08)' },
    online: {
      position: 'absolute',
      right: 1,
      bottom: 1,
      width: 12,
      height: 12,
      borderWidth: 1.5,
      borderColor: colors.backgroundPrimary,
      borderRadius: 6,
      backgroundColor: colors.fgSuccessSecondary,
    },
  });
