import { useReachability } from '@/ui/hooks/useReachability';
import { LoadError } from '@/ui/screenStates/LoadError';

/**
 * Shown in place of a service's data that couldn't be loaded. An offline phone says so, because a
 * press on the button changes nothing there; once online, it loads the data by itself.
 */
export function FetchError({ onRetry }: { onRetry: () => void }) {
  return <LoadError isOffline={useReachability() === false} onRetry={onRetry} />;
}
