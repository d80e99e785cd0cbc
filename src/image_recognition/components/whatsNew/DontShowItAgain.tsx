import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Checkbox } from '@/ui/components/Checkbox';

interface DontShowItAgainProps {
  checked: boolean;
  onToggle: (checked: boolean) => void;
  label?: string;
}

export function DontShowItAgain({ checked, onToggle, label }: DontShowItAgainProps) {
  const { t } = useTranslation();
  return (
    <Checkbox
      label={label ?? t(Resources.DONT_SHOW_AGAIN)}
      checked={checked}
      onChange={(isChecked) => onToggle(isChecked)}
    />
  );
}
