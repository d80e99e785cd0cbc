import { AppRegistry, Text } from 'react-native';
AppRegistry.registerComponent('x', () => Text);
