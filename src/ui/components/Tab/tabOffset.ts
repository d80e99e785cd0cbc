import { Dimensions } from 'react-native';

/** The length that the strip counts for every tab: three fill the window. */
export const tabOffset = Dimensions.get('window').width / 3;
