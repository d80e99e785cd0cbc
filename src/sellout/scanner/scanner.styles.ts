import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse, padding, StylesFactory } from '@/ui/theme/StylesFactory';

const SHADE = 'rgba(0, 0, 0, 0.7)';
const CORNER = { position: 'absolute', width: 40, height: 40, borderColor: '#ffffff' } as const;

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      button: {
        alignItems: 'center',
        justifyContent: 'center',
        width: 48,
        height: 40,
        marginLeft: Spacing.SMALL,
        borderWidth: 1,
        borderRadius: 4,
        borderColor: Color.BLUE_500,
      },
      window: { flex: 1, backgroundColor: Color.BLACK },
      close: {
        ...ellipse(44),
        position: 'absolute',
        top: 50,
        left: 20,
        zIndex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: 'rgba(0, 0, 0, 0.6)',
      },
      closeSign: { fontSize: 18, fontWeight: '300', color: Color.WHITE },
      camera: { flex: 1 },
      notice: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        paddingHorizontal: 32,
        backgroundColor: 'rgba(0, 0, 0, 0.9)',
      },
      noticeText: { marginBottom: 24, textAlign: 'center', fontSize: 18, color: Color.WHITE },
      grant: { ...padding(12, 24), borderRadius: 8, backgroundColor: Color.BLUE_500 },
      grantText: { fontSize: 16, fontWeight: '600', color: Color.WHITE },
      band: { flex: 1, alignItems: 'center', backgroundColor: SHADE },
      middle: { flexDirection: 'row', height: 200 },
      side: { flex: 1, backgroundColor: SHADE },
      frame: { width: '80%', height: 200 },
      topLeft: {
        ...CORNER,
        top: 0,
        left: 0,
        borderTopWidth: 3,
        borderLeftWidth: 3,
        borderTopLeftRadius: 2,
      },
      topRight: {
        ...CORNER,
        top: 0,
        right: 0,
        borderTopWidth: 3,
        borderRightWidth: 3,
        borderTopRightRadius: 2,
      },
      bottomLeft: {
        ...CORNER,
        bottom: 0,
        left: 0,
        borderBottomWidth: 3,
        borderLeftWidth: 3,
        borderBottomLeftRadius: 2,
      },
      bottomRight: {
        ...CORNER,
        bottom: 0,
        right: 0,
        borderBottomWidth: 3,
        borderRightWidth: 3,
        borderBottomRightRadius: 2,
      },
      instruction: {
        ...padding(16, 24),
        marginTop: Spacing.MASSIVE,
        marginBottom: 24,
        borderRadius: 8,
        backgroundColor: 'rgba(0, 0, 0, 0.8)',
      },
      instructionText: { color: Color.WHITE },
      focus: {
        paddingHorizontal: Spacing.MEDIUM,
        textAlign: 'center',
        fontSize: 14,
        color: 'rgba(255, 255, 255, 0.7)',
      },
    });
  }
}
