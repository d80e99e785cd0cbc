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
  /** The step's picture or animation. */
  resource: ReactElement;
  /** Shown below the description. */
  extraContent?: ReactElement;
  /** Whether the step is counted. By default all steps but the first are. */
  showCounter?: boolean;
  buttons?: {
    primary?: StepButton & { icon?: ReactElement<IconProps> };
    secondary?: StepButton;
  };
}
