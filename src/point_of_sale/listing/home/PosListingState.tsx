import { FlashList } from '@shopify/flash-list';
import { useEffect } from 'react';
import { PosRow } from '@/point_of_sale/listing/home/PosRow';
import type { PosListingItem } from '@/point_of_sale/listing/mapPosListingEntityToView';
import {
  LoadingPOSResult,
  NoPOSDataResult,
  NoSyncYetResult,
  NotFoundPOSResult,
  POSErrorResult,
} from '@/point_of_sale/listing/home/PosResults';
import { Logger } from '@/services/host/hostModules';
import { type ScreenState, ScreenStates } from '@/ui/screenStates/ScreenStates';

interface PosListingStateProps {
  content: ScreenState<PosListingItem[]>;
  refreshControl: { refreshing: boolean; onRefresh: () => void };
}

export function PosListingState({ content, refreshControl }: PosListingStateProps) {
  switch (content.state) {
    case ScreenStates.LOADING:
      return <LoadingPOSResult />;
    case ScreenStates.EMPTY:
      return <NoPOSDataResult />;
    case ScreenStates.EMPTY_RESULT:
      return <NotFoundPOSResult />;
    case ScreenStates.EMPTY_NO_SYNC:
      return <NoSyncYetResult />;
    case ScreenStates.DATA:
      return (
        <FlashList
          {...refreshControl}
          data={content.data}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <PosRow item={item} />}
          keyboardShouldPersistTaps="handled"
          // Otherwise a new order would scroll the list to where its first visible row has gone.
          maintainVisibleContentPosition={{ disabled: true }}
        />
      );
    default:
      return <LoggedError />;
  }
}

function LoggedError() {
  // Has no dependencies on purpose: every render writes a line to the log.
  useEffect(() =>
    Logger.audit("[RN] the POS listing's screen state could not be shown", 'POS_DETAILS_LIST'),
  );
  return <POSErrorResult />;
}
