import { useTranslation } from 'react-i18next';
import { TouchableWithoutFeedback, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { styles } from '@/ui/components/Mask.styles';
import { useFollowingState } from '@/ui/hooks/useFollowingState';
import { Color } from '@/ui/theme/Color';

interface MaskProps {
  color?: string;
  visible?: boolean;
  opacity?: 'default' | 'thin' | 'thick' | number;
  /** Lets a press hide the mask until `visible` changes. */
  allowClose?: boolean;
  onPress?: (visible: boolean) => void;
}

/** Dims its parent and catches all touches on it. */
export function Mask({
  color = Color.BLACK_RAW,
  visible = false,
  opacity = 'default',
  allowClose = false,
  onPress,
}: MaskProps) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useFollowingState(visible);
  if (!isShown) return null;

  const close = () => {
    if (!allowClose) return;
    setIsShown(false);
    onPress?.(false);
  };
  return (
    <TouchableWithoutFeedback
      testID="mask"
      accessible={allowClose}
      accessibilityRole={allowClose ? 'button' : undefined}
      accessibilityLabel={allowClose ? t(Resources.CANCEL) : undefined}
      onPress={close}
    >
      <View
        style={[
          styles.container,
          typeof opacity === 'number' ? { opacity } : styles[`${opacity}Opacity`],
          color === 'black' || color === 'white' ? styles[color] : { backgroundColor: color },
        ]}
      />
    </TouchableWithoutFeedback>
  );
}
