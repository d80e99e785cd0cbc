import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { WhatsNewModalTestIds } from '@/image_recognition/components/whatsNew/WhatsNewModalTestIds';
import { CoreButton } from '@/ui/components/buttons/CoreButton';

interface ActionButtonProps {
  title?: string;
  onPress: () => void;
}

export function ActionButton({ title, onPress }: ActionButtonProps) {
  const { t } = useTranslation();
  return (
    <CoreButton
      block
      type="primary"
      size={52}
      style={{ borderRadius: 8 }}
      testID={WhatsNewModalTestIds.actionButton}
      onPress={onPress}
    >
      {title ?? t(Resources.GET_STARTED)}
    </CoreButton>
  );
}
