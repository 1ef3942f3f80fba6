/*
 * Lays out a sales page for the card terminal as one column of banners, boxes of terms, accepted
 * cards and a price box. Apart from the price it is built from texts, pictures and constants, so
 * it can be drawn before the prices are known. When they arrive, the price box swaps its spinner
 * for the price and adds an old one if there is one. The page sets no background of its own, so
 * its white headings rely on what the parent draws behind them.
 */
import { StyleSheet, View } from 'react-native';
import {
  incomeBanner,
  ornamentPicture,
  payingBanner,
  shopBanner,
  terminalOnPicture,
  terminalWithCardPicture,
} from '@/assets/terminal/pictures';
import { Loader } from '@/components/loading/Loader';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, FontSize, FontWeight } from '@/components/typography/TypographyLegacy';
import { GET_YOUR_MONEY_TPV_TIME, TPV_COMMISSION } from '@/config/constants';
import type { ProductPrices } from '@/domain/marketplace/Product';
import { formatPriceMarketplace } from '@/domain/money';
import { useTranslation } from '@/texts/TranslationProvider';
import { AcceptedCards, Banner, Heading, Words } from './pagePieces';

/**
 * Written after the old price only, and outside the struck-out text, so that the line runs through
 * the amount alone.
 */
const CURRENCY = 'MXN';

/** Without prices a spinner stands in their place. */
export function TerminalAdvertising({ prices }: { prices?: ProductPrices }) {
  const texts = useTranslation().t.detailTPV;
  // Title, figure and caption, in the order in which the boxes below unpack them. The title is
  // also the React key, so the two titles must differ in each language.
  const terms = [
    [texts.advertising4, TPV_COMMISSION, `${texts.advertising2}\n${texts.advertising2_1}`],
    [texts.advertising5, GET_YOUR_MONEY_TPV_TIME, texts.advertising3],
  ];
  // With priceAfterTaxes 900 and oldPrice 1200, 900 stands large in yellow and 1200 is struck out
  // below it. With oldPrice 0 the comparison gives false, which draws nothing, where a bare 0
  // would become a stray child of the View.
  return (
    <View style={styles.page}>
      <Banner source={payingBanner} />
      <View style={styles.second}>
        <Picture source={ornamentPicture} contentFit="contain" style={styles.ornament} />
        <Banner source={incomeBanner} style={styles.narrow} />
      </View>
      <Heading>{texts.advertising1}</Heading>
      <View style={styles.row}>
        {terms.map(([title, figure, caption]) => (
          <View key={title} accessible style={[styles.box, styles.half]}>
            <Words color={FontColor.YELLOW} weight={FontWeight.SEMI_BOLD}>
              {title}
            </Words>
            <Words size={FontSize.XL} weight={FontWeight.BOLD}>
              {figure}
            </Words>
            <View style={styles.rule} />
            <Words size={FontSize.XS}>{caption}</Words>
          </View>
        ))}
      </View>
      <Banner source={shopBanner} />
      <Picture source={terminalWithCardPicture} style={styles.round} />
      <View>
        <Heading>{texts.advertising6}</Heading>
        <Words>{texts.advertising7}</Words>
      </View>
      <AcceptedCards rows={1} />
      <View style={styles.box}>
        <Words weight={FontWeight.SEMI_BOLD}>{texts.advertising8}</Words>
        {prices ? (
          <Words color={FontColor.YELLOW} size={FontSize.XXXL} weight={FontWeight.BOLD}>
            {formatPriceMarketplace(prices.priceAfterTaxes)}
          </Words>
        ) : (
          <Loader style={styles.wait} activityIndicatorProps={{ color: COLORS.YELLOW }} />
        )}
        {prices && prices.oldPrice > 0 && (
          <Words>
            <Words style={styles.crossedOut}>{formatPriceMarketplace(prices.oldPrice)}</Words> {CURRENCY}
          </Words>
        )}
        <Words size={FontSize.SM}>{texts.advertising9}</Words>
      </View>
      <Picture source={terminalOnPicture} style={styles.round} />
    </View>
  );
}

/**
 * The ornament's 15% and the banner's 85% fill their row exactly, so a gap added there would push
 * past its edge.
 */
const styles = StyleSheet.create({
  page: { gap: gridUnits(3), padding: gridUnits(2) },
  second: { flexDirection: 'row' },
  ornament: { width: '15%', aspectRatio: 1 },
  narrow: { width: '85%', aspectRatio: 2 },
  row: { flexDirection: 'row', gap: gridUnits(1) },
  box: {
    gap: gridUnits(1),
    paddingVertical: gridUnits(2),
    paddingHorizontal: gridUnits(1),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.PRIMARY[800],
  },
  half: { flex: 1 },
  rule: { alignSelf: 'center', width: '50%', height: 2, backgroundColor: COLORS.YELLOW },
  round: { alignSelf: 'center', width: gridUnits(16), height: gridUnits(16) },
  wait: { height: gridUnits(6), justifyContent: 'center' },
  crossedOut: { textDecorationLine: 'line-through' },
});
