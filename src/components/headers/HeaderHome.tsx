import { StyleSheet, View } from 'react-native';
import { tolvekLogoWithName } from '@/assets/logo/logo';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { HeaderButton } from './HeaderButton';
import { Picture } from '../pictures/Picture';

interface HeaderHomeProps {
  /** Of the icon at the left. */
  onPressAction?: () => void;
  /** A back arrow and the title of the top-up page, in place of the menu icon and the logo. */
  stack?: boolean;
}

/** The blue bar of the home. */
export function HeaderHome({ onPressAction, stack = false }: HeaderHomeProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <HeaderButton
        icon={stack ? 'arrow-narrow-left' : 'menu-2'}
        label={stack ? t.common.return : t.common.menu}
        color={COLORS.SURFACE[100]}
        onPress={onPressAction}
      />
      <View style={styles.content}>
        {stack ? (
          <TypographyLegacy.Headline role="heading" color={FontColor.WHITE} numberOfLines={1}>
            {t.home.rechargeBalance}
          </TypographyLegacy.Headline>
        ) : (
          <Picture source={tolvekLogoWithName} contentFit="contain" style={styles.logo} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', zIndex: 100, backgroundColor: COLORS.PRIMARY[500] },
  content: {
    flex: 1,
    height: gridUnits(4),
    marginTop: gridUnits(1),
    marginRight: gridUnits(6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: { width: 114, height: gridUnits(4) },
});
