import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import type { NavigationRoute } from '@/services/navigation/NavigationRoutes';
import { getHeaderOptions } from '@/ui/navigation/getHeaderOptions';

export interface FeatureScreen {
  route: NavigationRoute;
  component: ComponentType;
  /** The title's translation key. */
  title?: string;
  /** Doesn't start with the stack's `initialParams`. */
  startsWithoutParams?: boolean;
}

interface FeatureStackProps {
  /** The first one opens when `initialRoute` names none of them. */
  screens: FeatureScreen[];
  initialRoute?: NavigationRoute;
  /** Every screen starts with them, also one that is reached later. */
  initialParams?: object;
  /** Runs before the header's back button goes back. */
  onBack?: () => void;
}

const Stack = createNativeStackNavigator<ParamListBase>();

/** A feature's screens, each with the header and the way out that its phone needs. */
export function FeatureStack({ screens, initialRoute, initialParams, onBack }: FeatureStackProps) {
  const { t } = useTranslation();
  // Without a name the first one opens; on a name that it doesn't have, a stack fails.
  const knownRoute = screens.find(({ route }) => route === initialRoute)?.route;

  return (
    <Stack.Navigator initialRouteName={knownRoute}>
      {screens.map(({ route, component, title, startsWithoutParams }) => (
        <Stack.Screen
          key={route}
          name={route}
          component={component}
          initialParams={startsWithoutParams ? undefined : initialParams}
          options={({ navigation }) =>
            getHeaderOptions(title ? t(title) : '', () => {
              onBack?.();
              goBackOrLeave(navigation);
            })
          }
        />
      ))}
    </Stack.Navigator>
  );
}
