import { Portal } from '@gorhom/portal';
import { StyleSheet, View } from 'react-native';
import { useSafeArea } from '@/ports/accessors';
import type { PopUpProps } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { COLORS } from '../tokens/colors';
import { Elevations } from '../tokens/elevations';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { useAnnouncement } from './useAnnouncement';

/** Good news at the top of the screen, for as long as its owner shows it. */
export const PopUpPortal = ({ visible, ...card }: PopUpProps) =>
  visible ? (
    <Portal>
      <PopUpCard {...card} />
    </Portal>
  ) : null;

export function PopUpCard({ title, description, onContinue }: Omit<PopUpProps, 'visible'>) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  useAnnouncement(title, description);
  return (
    <View role="alert" style={[styles.card, { top: top + gridUnits(1) }]}>
      <TablerIcon name="circle-check" size={gridUnits(4)} color={COLORS.SUCCESS[500]} style={styles.icon} />
      <View style={styles.texts}>
        <TypographyLegacy.Headline color={FontColor.SUCCESS} style={styles.title}>
          {title}
        </TypographyLegacy.Headline>
        <TypographyLegacy.Caption color={FontColor.SUCCESS}>{description}</TypographyLegacy.Caption>
        {onContinue && (
          <Button.Tertiary
            small
            color={COLORS.SUCCESS[500]}
            title={t.common.continue}
            onPress={onContinue}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: gridUnits(2),
    right: gridUnits(2),
    flexDirection: 'row',
    padding: gridUnits(1.5),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.SUCCESS[200],
    ...Elevations.level1,
  },
  icon: { marginRight: gridUnits(1.5) },
  texts: { flex: 1 },
  title: { marginBottom: gridUnits(0.5) },
  button: { alignSelf: 'flex-end', marginTop: gridUnits(2) },
});
