import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

interface CloseScreenOptions {
  /** The types of the navigation actions that count as closing the screen. */
  subscribeOnEventActions?: readonly string[];
  onCloseScreen: () => void;
  /** Keeps the screen open until `dispatchNavigationAction` is called. */
  preventDefault?: boolean;
}

const NONE: readonly string[] = [];

/** Tells a screen that it is about to be closed, so that it can ask the promoter first. */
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

  /** Repeats the navigation action that was held back. */
  const dispatchNavigationAction = useCallback((): void => {
    const action = keptAction.current;
    keptAction.current = null;
    if (action) navigation.dispatch(action);
  }, [navigation]);

  return { dispatchNavigationAction };
}
