import { Dimensions } from 'react-native';

/** Points, as at the start. */
export const SCREEN_WIDTH = Dimensions.get('window').width;
