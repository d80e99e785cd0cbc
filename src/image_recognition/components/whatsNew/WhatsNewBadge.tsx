import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Badge } from '@/image_recognition/components/whatsNew/Badge';
import { GiftIcon } from '@/image_recognition/components/whatsNew/GiftIcon';
import { Color } from '@/ui/theme/Color';

interface WhatsNewBadgeProps {
  text?: string;
  iconSize?: number;
  fontSize?: number;
}

export function WhatsNewBadge({ text, iconSize = 14, fontSize }: WhatsNewBadgeProps) {
  const { t } = useTranslation();
  return (
    <Badge
      text={text ?? t(Resources.NEW).toUpperCase()}
      icon={<GiftIcon width={iconSize} height={iconSize} color={Color.BLUE_700} />}
      fontSize={fontSize}
    />
  );
}
