import { App, type AppProps } from '@/app/App';
import { RealmProvider } from '@/database/RealmProvider';

/** Creates a root component that opens `place` and passes on the host's properties named here. */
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
