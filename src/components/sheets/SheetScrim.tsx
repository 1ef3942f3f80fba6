import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import type { ModalWindowProps } from '@/platform/modalWindowProps';
import { useTranslation } from '@/texts/TranslationProvider';
import { Scrim } from '../modals/Scrim';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FADE } from './useSheetHeight';

interface SheetScrimProps extends ModalWindowProps {
  isVisible: boolean;
  onPress: () => void;
  /** Default: true. */
  avoidsKeyboard?: boolean;
  /** The panel, on a level of its own above the backdrop. */
  children: ReactNode;
}

function CustomBottomSheetBackdrop({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return <Pressable role="button" aria-label={t.common.exit} onPress={onPress} style={StyleSheet.absoluteFill} />;
}

/** The dimmed screen behind a sheet. */
export function SheetScrim({ isVisible, onPress, avoidsKeyboard = true, children, ...others }: SheetScrimProps) {
  return (
    <Scrim isVisible={isVisible} duration={FADE} style={styles.color} {...others}>
      <KeyboardAvoidingView behavior="padding" enabled={avoidsKeyboard} style={styles.content}>
        {children}
        {/* After the panel, which takes the focus first. */}
        <CustomBottomSheetBackdrop onPress={onPress} />
      </KeyboardAvoidingView>
    </Scrim>
  );
}

export const panel = StyleSheet.create({
  surface: {
    zIndex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: gridUnits(3),
    borderTopRightRadius: gridUnits(3),
    backgroundColor: COLORS.SURFACE[100],
  },
}).surface;

const styles = StyleSheet.create({
  color: { backgroundColor: COLORS.TRANSPARENT_BACKGROUND[1] },
  content: { flex: 1, justifyContent: 'flex-end' },
});
