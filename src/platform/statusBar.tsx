import { StatusBar, type StatusBarStyle } from 'react-native';

export const PlatformStatusBar = ({ style }: { style: StatusBarStyle; color: string }) => (
  <StatusBar animated barStyle={style} />
);
