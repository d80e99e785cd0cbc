import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Result, type ResultStatus } from '@/ui/components/results/Result';
import type { IconProps } from '@/ui/icons/IconProps';
import { Close, ExclamationMark, Store } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { BodyInvertText, BodyText } from '@/ui/typography/TypographyIndex';

interface PosResultProps {
  status: ResultStatus;
  /** Translation keys of the two sentences. */
  texts: [whatHappened: string, whatToDo: string];
  /** The picture over the texts; without one, a spinner turns there. */
  Icon?: ComponentType<IconProps>;
}

const ICON_SIZE = 48;

/** Explains in place of the list why there is none. */
function PosResult({ status, texts: [whatHappened, whatToDo], Icon }: PosResultProps) {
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

export function LoadingPOSResult() {
  return (
    <PosResult status="waiting" texts={[Resources.WAIT, Resources.POS_DETAILS_LOADING_INFO]} />
  );
}

export function NoPOSDataResult() {
  return (
    <PosResult
      status="default"
      texts={[
        Resources.POS_LIST_RESULT_NO_DATA_NO_POS_FOUND_HERE,
        Resources.POS_LIST_RESULT_NO_DATA_CHECK_POS_WITH_BKO,
      ]}
      Icon={Store}
    />
  );
}

export function NoSyncYetResult() {
  return (
    <PosResult
      status="default"
      texts={[
        Resources.POS_LIST_RESULT_NO_DATA_NO_POS_FOUND_HERE,
        Resources.POS_LIST_RESULT_NO_DATA_NO_SYNC_YET,
      ]}
      Icon={Store}
    />
  );
}

export function NotFoundPOSResult() {
  return (
    <PosResult
      status="default"
      texts={[
        Resources.POS_LIST_RESULT_NOT_FOUND_NO_POS,
        Resources.POS_LIST_RESULT_EMPTY_SEARCH_NO_POS_TRY_OTHER_SEARCH,
      ]}
      Icon={ExclamationMark}
    />
  );
}

export function POSErrorResult() {
  return (
    <PosResult
      status="error"
      texts={[Resources.APPLICATION_UNEXPECTED_ERROR, Resources.CONTACT_SUPPORT_TEAM]}
      Icon={Close}
    />
  );
}
