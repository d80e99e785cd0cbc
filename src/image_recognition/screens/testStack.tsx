import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import '@/i18n/i18n';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { navigationRef } from '@/services/navigation/navigationRef';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** For tests: opens the first of these screens. Routes that aren't among them show nothing. */
export const openTestStack = (
  screens: Partial<Record<string, ComponentType>>,
  initialParams?: object,
) =>
  render(
    <ThemeProvider initialScheme="light">
      <BottomSheetModalProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator initialRouteName={Object.keys(screens)[0]}>
            {Object.values(NavigationRoutes).map((name) => (
              <Stack.Screen
                key={name}
                name={name}
                component={screens[name] ?? Nothing}
                initialParams={name === Object.keys(screens)[0] ? initialParams : undefined}
              />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </BottomSheetModalProvider>
    </ThemeProvider>,
  );

/** The names of the open routes, from the lowest to the topmost. */
export const getTestStack = (): string[] | undefined =>
  navigationRef.getRootState()?.routes.map(({ name }) => name);
