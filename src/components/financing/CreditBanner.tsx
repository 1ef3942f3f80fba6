import { StyleSheet } from 'react-native';
import { giroBannerPNG, propagaBannerPNG } from '@/assets/home/pictures';
import type { RequestCreditType } from '@/domain/financing/vocabulary';
import { useTranslation } from '@/texts/TranslationProvider';
import { Touchable } from '../buttons/Touchable';
import { Picture } from '../pictures/Picture';
import { gridUnits } from '../tokens/gridUnits';
import { FONT_COLOR, Typography } from '../typography/Typography';

const pictures = { PROPAGA: propagaBannerPNG, GIRO: giroBannerPNG };

/** A lender's offer, as wide as its place. */
export function CreditBanner({ lender, onPress }: { lender: RequestCreditType; onPress: () => void }) {
  const { title, text } = useTranslation().t.home.creditBanners[lender];
  return (
    <Touchable aria-label={title} onPress={onPress} style={styles.banner}>
      <Picture source={pictures[lender]} contentFit="contain" style={StyleSheet.absoluteFill} />
      <Typography.CaptionSemiBold color={FONT_COLOR.WHITE} style={styles.words}>
        {title}
      </Typography.CaptionSemiBold>
      <Typography.CaptionSmall color={FONT_COLOR.WHITE} style={styles.words}>
        {text}
      </Typography.CaptionSmall>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 328 / 76, justifyContent: 'center' },
  words: { marginLeft: gridUnits(2), maxWidth: '66%' },
});
