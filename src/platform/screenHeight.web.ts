import { Dimensions } from 'react-native';

/** The page is the phone; the computer's screen says nothing about it. */
export const screenHeight = () => Dimensions.get('window').height;
