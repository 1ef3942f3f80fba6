import { BackHandler } from 'react-native';

/** Android alone lets an application close itself. */
export const quit = () => BackHandler.exitApp();
