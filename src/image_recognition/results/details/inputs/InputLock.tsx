import { useState, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Row } from '@/ui/components/Row';
import { Tooltip } from '@/ui/components/Tooltip';
import { Lock } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface InputLockProps {
  /** The input. */
  children: ReactElement;
  editable?: boolean;
}

/** Keeps the presses on an input to itself, and says why nothing can be typed into a locked one. */
export function InputLock({ children, editable = false }: InputLockProps) {
  const { t } = useTranslation();
  const [isExplained, setIsExplained] = useState(false);
  if (editable) {
    return (
      // Without an area of its own, the press would reach the form, which closes the keyboard.
      <Pressable accessible={false} hitSlop={5}>
        {children}
      </Pressable>
    );
  }

  const explanation = t(Resources.RI_INPUT_NOT_EDITABLE_TOOLTIP);
  return (
    <Tooltip
      isVisible={isExplained}
      content={explanation}
      bubbleStyle={{ width: 195 }}
      style={{ alignSelf: 'flex-start' }}
      onClose={() => setIsExplained(false)}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityHint={explanation}
        hitSlop={5}
        onPress={() => setIsExplained(true)}
      >
        <Row align="center" style={{ gap: 3 }}>
          {/* The input would keep the press to itself. */}
          <View pointerEvents="none">{children}</View>
          <Lock width={Spacing.MEDIUM} height={Spacing.MEDIUM} color={Color.BLACK_600} />
        </Row>
      </Pressable>
    </Tooltip>
  );
}
