import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { TableBody } from '@/image_recognition/screens/performance/cards/TableBody';
import { TableHeader } from '@/image_recognition/screens/performance/cards/TableHeader';
import type { PhotoAlertExample } from '@/image_recognition/survey/cloud/dashboard/DashData';
import { Card } from '@/ui/components/cards/Card';
import { CardBody } from '@/ui/components/cards/CardParts';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

export function LastPhotosAlertCard({ examples }: { examples: PhotoAlertExample[] }) {
  const { t } = useTranslation();
  return (
    <Card>
      <CardBody>
        <SubtitleSmallText color={Color.BLACK_900}>
          {t(Resources.RI_DASHBOARD_LAST_PHOTOS_WITH_ALERT)}
        </SubtitleSmallText>
        <VGap medium />
        <TableHeader />
        <TableBody data={examples} />
      </CardBody>
    </Card>
  );
}
