import { createStyles } from '@/ui/tokens/components/Checkbox/Checkbox.styles';
import { Choice, type ChoiceProps } from '@/ui/tokens/components/choices/Choice';
import { CheckIcon, MinusIcon } from '@/ui/tokens/icons/lineIcons';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface CheckboxProps extends ChoiceProps {
  /** For a checkbox that stands for several others, of which only some are checked. */
  indeterminate?: boolean;
}

export function Checkbox({ indeterminate = false, ...choice }: CheckboxProps) {
  const theme = useTheme();
  const { backgroundPrimary, borderPrimary } = theme.colors;
  const Mark = indeterminate ? MinusIcon : choice.checked && CheckIcon;
  return (
    <Choice
      {...choice}
      role="checkbox"
      ownName="Checkbox"
      ariaChecked={indeterminate ? 'mixed' : choice.checked}
      mark={Mark && <Mark size={12} color={choice.disabled ? borderPrimary : backgroundPrimary} />}
      styles={createStyles(theme)}
    />
  );
}
