import { App, type AppProps } from '@/app/App';
import { RealmProvider } from '@/database/RealmProvider';

/** A root component that opens one place; of the host's properties it passes on those named. */
export function createDispatcher(
  place: Omit<AppProps, 'initialParams'>,
  paramNames: string[] = [],
) {
  return function Dispatcher(hostProperties: Record<string, unknown>) {
    const params = paramNames.map((name) => [name, hostProperties[name]]);
    return (
      <RealmProvider>
        <App
          {...place}
          initialParams={{
            initialParams: params.length > 0 ? Object.fromEntries(params) : undefined,
          }}
        />
      </RealmProvider>
    );
  };
}
