import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { DefaultResult } from '@/ui/components/results/Result';
import { BodySmallInvertText } from '@/ui/typography/TypographyIndex';

interface EmptyStateProps {
  fullPage?: boolean;
  style?: StyleProp<ViewStyle>;
  title?: string;
  description?: string;
}

/** Without a title or description, or with an empty one, a general text shows. */
export function EmptyState({ fullPage = false, style, title, description }: EmptyStateProps) {
  const { t } = useTranslation();
  return (
    <DefaultResult
      fullpage={fullPage}
      style={{ container: style }}
      title={title || t(Resources.PERFECT_STORE_EMPTY_STATE_TITLE)}
      description={
        <BodySmallInvertText>
          {description || t(Resources.PERFECT_STORE_EMPTY_STATE_DESCRIPTION)}
        </BodySmallInvertText>
      }
    />
  );
}
