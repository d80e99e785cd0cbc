import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { testHost } from '@demo/host/testHost';
import '@/i18n/i18n';
import { FaqIconHeader } from '@/image_recognition/components/FaqIconHeader';

const Stack = createNativeStackNavigator();

test('opens the questions and reports it', () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={FaqIconHeader} />
        <Stack.Screen name="ImageRecognitionFaqScreen">{() => <Text>Questions</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'FAQ' }));
  expect(screen.getByText('Questions')).toBeTruthy();
  expect(testHost.calls).toEqual([
    { module: 'Analytics', operation: 'track', args: ['RI.FAQ.Click.Mobile', {}] },
  ]);
});
