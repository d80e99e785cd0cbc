import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { getHeaderOptions } from '@/ui/navigation/getHeaderOptions';
import type { Theme } from '@/ui/theme/Theme';
import { useTheme } from '@/ui/theme/useTheme';

export interface FeatureScreen {
  route: keyof RouteParams;
  /** A function, so that a screen's code is loaded when it first opens. */
  getComponent: () => ComponentType;
  /** The title's translation key. */
  title?: string;
  /** Options for header, orientation and back gesture, which override the stack's. */
  options?:
    NativeStackNavigationOptions | ((colors: Theme['colors']) => NativeStackNavigationOptions);
  /** The screen doesn't get the stack's `initialParams`. */
  startsWithoutParams?: boolean;
}

interface FeatureStackProps {
  /** The first screen opens when `initialRoute` names none of them. */
  screens: FeatureScreen[];
  initialRoute?: string;
  /** Every screen gets these parameters, also one that opens later. */
  initialParams?: object;
  /** Runs before the header's back button goes back. */
  onBack?: () => void;
}

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

/** A feature's screens, each with the header and back button that the system needs. */
export function FeatureStack({ screens, initialRoute, initialParams, onBack }: FeatureStackProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // A stack opens its first screen when it gets no name, but fails on a name that it doesn't know.
  const knownRoute = screens.find(({ route }) => route === initialRoute)?.route;

  return (
    <Stack.Navigator initialRouteName={knownRoute}>
      {screens.map(({ route, getComponent, title, options, startsWithoutParams }) => (
        <Stack.Screen
          key={route}
          name={route}
          getComponent={getComponent}
          initialParams={startsWithoutParams ? undefined : initialParams}
          options={({ navigation }) => ({
            ...getHeaderOptions(title ? t(title) : '', () => {
              onBack?.();
              goBackOrLeave(navigation);
            }),
            ...(typeof options === 'function' ? options(theme.colors) : options),
          })}
        />
      ))}
    </Stack.Navigator>
  );
}
