import { StyleSheet, View } from 'react-native';
import { maintenancePNG } from '@/assets/illustrations/illustrations';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import { Picture } from '@/components/pictures/Picture';

export function Maintenance() {
  const { t } = useTranslation();
  // The launch's light clock could not be read on this screen.
  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.SURFACE[100]);
  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset={false} style={styles.content}>
      <View style={styles.half}>
        <Picture source={maintenancePNG} contentFit="contain" style={styles.half} />
      </View>
      <View style={[styles.half, styles.texts]}>
        <TypographyLegacy.H2 alignment={FontAlignment.CENTER}>{t.maintenance.title}</TypographyLegacy.H2>
        <TypographyLegacy.Headline alignment={FontAlignment.CENTER}>
          {t.maintenance.description}
        </TypographyLegacy.Headline>
        <TypographyLegacy.Headline alignment={FontAlignment.CENTER}>{t.maintenance.footer}</TypographyLegacy.Headline>
      </View>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  content: { padding: gridUnits(3) },
  half: { flex: 1 },
  texts: { gap: gridUnits(2), paddingTop: gridUnits(3) },
});
