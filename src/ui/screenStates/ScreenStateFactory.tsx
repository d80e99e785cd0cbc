import type { ReactElement, ReactNode } from 'react';
import { EmptyState } from '@/ui/screenStates/EmptyState';
import { ErrorState } from '@/ui/screenStates/ErrorState';
import { LoadingState } from '@/ui/screenStates/LoadingState';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

interface ScreenStateFactoryProps<Data> {
  screenState: ScreenState<Data>;
  stateDataHandler: (data: Data) => ReactNode;
  /** Wraps the view that shows instead of the data. */
  stateWithoutDataHandler?: (view: ReactElement) => ReactNode;
}

export function ScreenStateFactory<Data>({
  screenState,
  stateDataHandler,
  stateWithoutDataHandler = (view) => view,
}: ScreenStateFactoryProps<Data>) {
  switch (screenState.state) {
    case ScreenStates.DATA:
      return stateDataHandler(screenState.data);
    case ScreenStates.LOADING:
      return stateWithoutDataHandler(<LoadingState />);
    case ScreenStates.EMPTY:
      return stateWithoutDataHandler(<EmptyState fullPage />);
    default:
      return stateWithoutDataHandler(<ErrorState fullpage />);
  }
}
