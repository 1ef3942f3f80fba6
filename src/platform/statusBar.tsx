import { StatusBar, type StatusBarStyle } from 'react-native';

/** The application is drawn behind the bar: what shows there is the colour of its header or screen. */
export const PlatformStatusBar = ({ style }: { style: StatusBarStyle; color: string }) => (
  <StatusBar animated barStyle={style} />
);
