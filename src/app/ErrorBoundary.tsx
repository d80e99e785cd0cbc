import { Component, type ReactNode } from 'react';
import { reportUncaughtError } from '@/app/startup/reportUncaughtError';
import { getErrorMessage } from '@/services/getErrorMessage';
import { Logger } from '@/services/host/hostModules';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Takes the children's place once one of them can't be drawn. */
  fallback: ReactNode;
}

/**
 * Without it, one value that can't be drawn would take away everything that the module shows, and
 * end the host's app in a release build.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  // React Native keeps an error that is caught here from the module's own handler.
  override componentDidCatch(error: unknown) {
    try {
      reportUncaughtError(error, false);
    } catch (failure) {
      // A host can lack crash reporting, and an error thrown here would take the fallback away, too.
      Logger.logErrorMessage('[RN] an error was not reported', getErrorMessage(failure));
    }
  }

  override render() {
    return this.state.isBroken ? this.props.fallback : this.props.children;
  }
}
