import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

interface CloseScreenOptions {
  /** The types of the navigation actions that the screen wants to know of. */
  subscribeOnEventActions?: readonly string[];
  onCloseScreen: () => void;
  /** Holds the screen until `dispatchNavigationAction`. */
  preventDefault?: boolean;
}

const NONE: readonly string[] = [];

/** Lets a screen ask the promoter before it is left. */
export function useCloseScreen({
  subscribeOnEventActions = NONE,
  onCloseScreen,
  preventDefault = true,
}: CloseScreenOptions) {
  const navigation = useNavigation();
  const keptAction = useRef<NavigationAction | null>(null);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (!subscribeOnEventActions.includes(action.type)) return;
        if (preventDefault) {
          keptAction.current = action;
          event.preventDefault();
        }
        onCloseScreen();
      }),
    [navigation, subscribeOnEventActions, onCloseScreen, preventDefault],
  );

  /** Leaves the screen as the promoter wanted to. */
  const dispatchNavigationAction = useCallback((): void => {
    const action = keptAction.current;
    keptAction.current = null;
    if (action) navigation.dispatch(action);
  }, [navigation]);

  return { dispatchNavigationAction };
}
