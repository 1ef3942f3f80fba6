import { Dimensions } from 'react-native';

/** Points, with the system's bars. */
export const screenHeight = () => Dimensions.get('screen').height;
