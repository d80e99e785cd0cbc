import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { tagConfig } from '@/image_recognition/results/card/tagConfig';
import type { AssortmentStatus } from '@/image_recognition/state/enums/results';
import { Row } from '@/ui/components/Row';
import { Spacing } from '@/ui/theme/Spacing';

interface CardItemAssortmentStatusProps {
  assortmentStatus?: AssortmentStatus | null;
  visible: boolean;
}

export const CardItemAssortmentStatus = memo(function CardItemAssortmentStatus({
  assortmentStatus,
  visible,
}: CardItemAssortmentStatusProps) {
  const { t } = useTranslation();
  if (!visible || !assortmentStatus) return null;
  // Undefined for a status that this version doesn't know.
  const config: (typeof tagConfig)[AssortmentStatus] | undefined = tagConfig[assortmentStatus];
  return (
    <Row style={{ minHeight: Spacing.LARGE, marginBottom: Spacing.EXTRA_SMALL }}>
      {config && (
        <config.Tag shape="round" size="small">
          {t(config.text)}
        </config.Tag>
      )}
    </Row>
  );
});
