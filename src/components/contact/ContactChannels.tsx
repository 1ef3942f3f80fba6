import { StyleSheet, View, type ViewProps } from 'react-native';
import { useContactManager, useEmailManager } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useTranslation } from '@/texts/TranslationProvider';
import { IconButton } from '../buttons/IconButton';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';

interface ContactChannelsProps extends ViewProps {
  centered?: boolean;
  /** Shows the buttons without the line that leads to them. */
  hideText?: boolean;
}

/** The ways to reach the support team, each of which opens another application. */
export function ContactChannels({ centered = false, hideText = false, style, ...others }: ContactChannelsProps) {
  const { t } = useTranslation();
  const { emailManager } = useEmailManager();
  const { contactManager } = useContactManager();
  const { handleGlobalError } = useHandleGlobalError();
  const report = (error: unknown) => handleGlobalError({ error });
  const ignore = () => undefined;

  const channels = [
    { name: 'Correo', icon: 'mail', open: () => emailManager.openMailToTolvek().catch(report) },
    { name: 'Whatsapp', icon: 'brand-whatsapp', open: () => contactManager.openWhatsapp().catch(report) },
    { name: 'Instagram', icon: 'brand-instagram', open: () => contactManager.openInstagram().catch(ignore) },
    { name: 'Facebook', icon: 'brand-facebook', open: () => contactManager.openFacebook().catch(ignore) },
  ] as const;

  return (
    <View {...others} style={[styles.column, centered && styles.centered, style]}>
      {!hideText && (
        <TypographyLegacy.Paragraph
          color={FontColor.MEDIUM}
          alignment={centered ? FontAlignment.CENTER : FontAlignment.LEFT}
        >
          {t.contactChannels.youCanContactBy}
        </TypographyLegacy.Paragraph>
      )}
      <View style={styles.row}>
        {channels.map(({ name, icon, open }) => (
          <IconButton.Secondary key={name} title={name} iconName={icon} onPress={() => void open()} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: gridUnits(2), alignItems: 'flex-start' },
  centered: { alignItems: 'center' },
  row: { flexDirection: 'row', gap: gridUnits(1) },
});
