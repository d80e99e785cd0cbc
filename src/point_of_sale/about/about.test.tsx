import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { testHost } from '@demo/host/testHost';
import '@/i18n/i18n';
import { AboutScreen } from '@/point_of_sale/about/AboutScreen';
import { UnderDevelopmentScreen } from '@/point_of_sale/about/UnderDevelopmentScreen';
import { AppConstant } from '@/services/host/hostModules';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

const renderAbout = () => render(<AboutScreen />, { wrapper: ThemeProvider });
const getLines = () =>
  testHost.calls.filter(({ operation }) => operation === 'audit').map(({ args }) => args);
const about = ['[RN] - About Screen', 'About'];
const dialog = ['[RN] - PrivacyDialog', 'About'];

test('About names both versions and writes a line for each drawing, beside the dialog', () => {
  renderAbout();
  expect(screen.getByText('Version - 10.4.0')).toBeTruthy();
  expect(screen.getByText('Bundle version - 0.5.46')).toBeTruthy();
  expect(getLines()).toEqual([dialog, about, dialog, about]);

  fireEvent.press(screen.getByText('App Privacy Details'));
  fireEvent.press(screen.getByText('Ok'));
  expect(screen.queryByText('Ok')).toBeNull();
  expect(getLines()).toHaveLength(8);
});

test('a host that cannot tell its version leaves it out and gets one more line', () => {
  jest.spyOn(AppConstant, 'getAppVersion').mockImplementation(() => {
    throw new Error('missing');
  });
  renderAbout();
  expect(screen.getByText('Version - ')).toBeTruthy();
  expect(getLines()).toEqual([dialog, ['[RN] - About Screen', 'Error setAppVersion'], about]);
});

test('a screen that is still to come leads back where there is a way', async () => {
  const Stack = createNativeStackNavigator();
  const renderRoutes = (names: string[]) =>
    render(
      <ThemeProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            {names.map((name) => (
              <Stack.Screen key={name} name={name}>
                {() => <UnderDevelopmentScreen customContent={<Text>Soon</Text>} />}
              </Stack.Screen>
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </ThemeProvider>,
    );
  renderRoutes(['Shop']);
  await act(async () => {});
  expect(screen.getByText('Soon')).toBeTruthy();
  expect(screen.getByText('Current route: Shop')).toBeTruthy();
  expect(screen.queryByText('Back')).toBeNull();

  screen.unmount();
  renderRoutes(['Shop', 'Visits']);
  await act(async () => {});
  expect(screen.getByText('Current route: Shop > Visits')).toBeTruthy();
  fireEvent.press(screen.getByText('Back'));
  expect(testHost.calls.some(({ module }) => module === 'NativeNavigation')).toBe(true);
});
