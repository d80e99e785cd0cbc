import type { ReactElement } from 'react';
import type { ButtonType } from '@/ui/components/buttons/getButtonColors';
import type { IconProps } from '@/ui/icons/IconProps';

interface StepButton {
  label?: string;
  type?: ButtonType;
}

export interface TutorialStep {
  title: string;
  description: string;
  /** The picture or animation. */
  resource: ReactElement;
  /** Below the description. */
  extraContent?: ReactElement;
  /** Without it, every step but the first is counted. */
  showCounter?: boolean;
  buttons?: {
    primary?: StepButton & { icon?: ReactElement<IconProps> };
    secondary?: StepButton;
  };
}
