import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { Result, type ResultStatus } from '@/ui/components/results/Result';
import type { IconProps } from '@/ui/icons/IconProps';
import { Color } from '@/ui/theme/Color';
import { BodyInvertText, BodyText } from '@/ui/typography/TypographyIndex';

interface PosResultProps {
  status: ResultStatus;
  /** Translation keys. */
  texts: [whatHappened: string, whatToDo: string];
  /** A spinner when absent. */
  Icon?: ComponentType<IconProps>;
}

const ICON_SIZE = 48;

/** Stands in the place of the list. */
export function PosResult({ status, texts: [whatHappened, whatToDo], Icon }: PosResultProps) {
  const { t } = useTranslation();
  return (
    <Result
      status={status}
      style={{ container: { flex: 1 } }}
      description={
        <>
          <BodyText>{`${t(whatHappened)}.\n`}</BodyText>
          <BodyInvertText>{t(whatToDo)}</BodyInvertText>
        </>
      }
      Icon={
        Icon ? (
          <Icon width={ICON_SIZE} height={ICON_SIZE} color={Color.WHITE} />
        ) : (
          <ActivityIndicator testID="activity-indicator" size={ICON_SIZE} color={Color.WHITE} />
        )
      }
    />
  );
}
