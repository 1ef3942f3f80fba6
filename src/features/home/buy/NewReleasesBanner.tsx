import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useShouldShowNewReleasesBanner } from '@/state/catalogue';
import { useTranslation } from '@/texts/TranslationProvider';
import { SCREEN_WIDTH } from './screenWidth';

const WIDTH = SCREEN_WIDTH - 6;

export function NewReleasesBanner() {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { showNewReleasesBanner: banner, error } = useShouldShowNewReleasesBanner();
  const address = banner?.images?.homeBanner;
  if (error || banner?.showNewReleasesBanner !== true || !address) return null;
  return (
    <Touchable aria-label={t.newReleases.title} onPress={currentFlow.pushToNewReleases} style={styles.banner}>
      <Picture testID="new-release-banner-image" source={address} contentFit="contain" style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: 'center', marginTop: gridUnits(3) },
  picture: { width: WIDTH, height: (WIDTH * 96) / 328 },
});
