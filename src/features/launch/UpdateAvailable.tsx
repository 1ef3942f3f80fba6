import { StyleSheet, useWindowDimensions } from 'react-native';
import { update3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { FullHeightSpacer } from '@/components/layout/FullHeightSpacer';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { getPlatform } from '@/platform/getPlatform';
import { openAddress } from '@/platform/openAddress';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { APP_STORE_URL, PLAY_STORE_URL } from '@/config/contact';
import { useTranslation } from '@/texts/TranslationProvider';
import { Picture } from '@/components/pictures/Picture';

const openStore = () => openAddress(getPlatform().isIOS ? APP_STORE_URL : PLAY_STORE_URL);

/** The installed version is too old to be used. */
export function UpdateAvailable() {
  const { t } = useTranslation();
  const side = useWindowDimensions().width * 0.6;
  useStatusBarOnFocus(StatusBarStyle.DARK_CONTENT, COLORS.SURFACE[100]);

  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset={false} style={styles.content}>
      <Picture source={update3DPng} contentFit="contain" style={[styles.picture, { width: side, height: side }]} />
      <TypographyLegacy.H1 alignment={FontAlignment.CENTER}>{t.updateAvailable.title}</TypographyLegacy.H1>
      <TypographyLegacy.Paragraph alignment={FontAlignment.CENTER}>
        {t.updateAvailable.contextUpdate}
      </TypographyLegacy.Paragraph>
      <FullHeightSpacer />
      <Button.Primary title={t.updateAvailable.buttonAction} onPress={openStore} />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  content: { padding: gridUnits(3), gap: gridUnits(2) },
  /** It leaves its room to the button on a small phone. */
  picture: { flexShrink: 1, alignSelf: 'center', marginVertical: gridUnits(3) },
});
