import { Dimensions } from 'react-native';

/** The width that the strip assumes for every tab: a third of the window. */
export const tabOffset = Dimensions.get('window').width / 3;
