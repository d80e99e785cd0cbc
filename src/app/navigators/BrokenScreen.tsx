import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { useTouchCover } from '@/ui/hooks/useTouchCover';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { StateWithButton } from '@/ui/screenStates/StateWithButton';
import { useTheme } from '@/ui/theme/useTheme';

/** Takes the place of a screen that can't be drawn. Only the host can open a sound one. */
export function BrokenScreen() {
  const { t } = useTranslation();
  const { background } = useTheme().theme.colors;
  // The second tap of a double tap, meant for the screen that broke, would press "Back".
  useTouchCover(true);
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      <StateWithButton label={t(Resources.BACK)} onPress={leaveToHost}>
        <ErrorState />
      </StateWithButton>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
