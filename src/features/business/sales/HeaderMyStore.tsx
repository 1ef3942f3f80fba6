import { StyleSheet, View } from 'react-native';
import { HeaderStack } from '@/components/headers/HeaderStack';
import { BLUE_HEADER } from '@/components/headers/stackHeader';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';

/** The two icons at its right are decoration. */
export const HeaderMyStore = ({ onPressAction, title }: { onPressAction: () => void; title?: string }) => (
  <HeaderStack
    {...BLUE_HEADER}
    title={title}
    onGoBack={onPressAction}
    right={
      <View style={styles.icons}>
        <TablerIcon name="search" color={BLUE_HEADER.iconColor} />
        <TablerIcon name="calculator" color={BLUE_HEADER.iconColor} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  icons: { position: 'absolute', top: gridUnits(1.5), right: gridUnits(1), flexDirection: 'row', gap: gridUnits(1) },
});
