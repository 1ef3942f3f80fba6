import { View } from 'react-native';

/** Pushes what follows to the end of its parent. */
export const FullHeightSpacer = () => <View style={{ flex: 1 }} />;
