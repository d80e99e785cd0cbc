import { Children, useEffect, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyles } from '@/ui/tokens/components/BottomSheet/BottomSheet.styles';
import { BottomSheetActions } from '@/ui/tokens/components/BottomSheetActions';
import type { BottomSheetActionsProps } from '@/ui/tokens/components/BottomSheetActions/BottomSheetActions';
import { BottomSheetHeader } from '@/ui/tokens/components/BottomSheetHeader';
import type { BottomSheetHeaderProps } from '@/ui/tokens/components/BottomSheetHeader/BottomSheetHeader';
import { useTheme } from '@/ui/tokens/TokensIndex';

export interface BottomSheetProps
  extends
    Omit<BottomSheetHeaderProps, 'style'>,
    Omit<BottomSheetActionsProps, 'style' | 'variant'> {
  actionVariant?: BottomSheetActionsProps['variant'];
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A sheet that never closes by itself: the caller removes it after `onClose` or an action. */
export function BottomSheet({
  actionVariant,
  primaryLabel,
  secondaryLabel,
  onPrimary,
  onSecondary,
  children,
  style,
  ...header
}: BottomSheetProps) {
  const styles = createStyles(useTheme());
  const card = useRef<View>(null);
  useEffect(() => card.current?.focus(), []);

  return (
    <View
      ref={card}
      // The first property is for browsers, the second for iOS.
      aria-modal
      accessibilityViewIsModal
      tabIndex={-1}
      style={[styles.card, style]}
    >
      <BottomSheetHeader {...header} />
      {Children.toArray(children).length > 0 && <View style={styles.content}>{children}</View>}
      <BottomSheetActions
        variant={actionVariant}
        primaryLabel={primaryLabel}
        secondaryLabel={secondaryLabel}
        onPrimary={onPrimary}
        onSecondary={onSecondary}
      />
    </View>
  );
}
