import type { ReactNode } from 'react';
import { WhatsNewModalTestIds } from '@/image_recognition/components/whatsNew/WhatsNewModalTestIds';
import { Touchable } from '@/ui/components/Touchable';
import { Spacing } from '@/ui/theme/Spacing';

interface CloseButtonProps {
  onPress: () => void;
  children: ReactNode;
}

export const CloseButton = ({ onPress, children }: CloseButtonProps) => (
  <Touchable
    testID={WhatsNewModalTestIds.closeButton}
    accessibilityRole="button"
    accessibilityLabel="Close modal"
    style={{ padding: Spacing.EXTRA_SMALL }}
    onPress={onPress}
  >
    {children}
  </Touchable>
);
