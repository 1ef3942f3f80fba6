import { StyleSheet } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { useTranslation } from '@/texts/TranslationProvider';
import { HeaderBar } from '../HeaderBar';

/** The two icons at its right are decoration. */
export function HeaderMyStore({ onPressAction, title }: { onPressAction: () => void; title?: string }) {
  const { t } = useTranslation();
  return (
    <HeaderBar
      title={title}
      left={
        <HeaderButton icon="arrow-narrow-left" label={t.common.return} color={COLORS.WHITE} onPress={onPressAction} />
      }
      right={
        <>
          <TablerIcon name="search" color={COLORS.WHITE} style={styles.icon} />
          <TablerIcon name="calculator" color={COLORS.WHITE} style={styles.icon} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ icon: { marginRight: gridUnits(1.25) } });
