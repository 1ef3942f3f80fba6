/*
 * Presents the terminal's benefits as fixed content: logo, headings, a list of icons with texts,
 * the accepted cards, and a rate and a time in two boxes. It takes no props and holds no state;
 * the words come from the translations, partly through a table of keys. The screen is two stacked
 * blocks, the upper with a flat colour behind its white text and the lower with a gradient picture
 * behind a banner.
 */
import { StyleSheet, View } from 'react-native';
import { tolvekLogoBluePNG } from '@/assets/logo/logo';
import { brandGradient, payingBanner, shopBanner } from '@/assets/terminal/pictures';
import { Picture } from '@/components/pictures/Picture';
import { COLORS, GRADIENT_TOLVEK_COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, FontSize, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import { AcceptedCards, Banner, Heading, Words } from './pagePieces';

/** Percent of each sale. */
const RATE = 3.6;

/**
 * Icon name and text key of each row, shown in this order. A key needs two texts: qrPayments reads
 * texts.qrPayments and texts.qrPaymentsCaption. `as const` keeps the keys as literal types, so
 * that the compiler can check both lookups.
 */
const benefits = [
  ['credit-card', 'allCardsWelcome'],
  ['qrcode', 'qrPayments'],
  ['bluetooth', 'freeFromCables'],
  ['building-store', 'increaseSales'],
  ['notes', 'evolveYourBusiness'],
  ['shopping-cart', 'growYourBusiness'],
] as const;

export function TerminalBenefits() {
  const { t } = useTranslation();
  const texts = t.marketplace;
  // Title, figure and caption, unpacked in that order below. The rate becomes 3.6% with a decimal
  // point in every language, since the number is put straight into the string.
  const terms = [
    [texts.rate, `${RATE}%`, texts.rateCaption],
    [texts.time, texts.twentyFourHours, texts.timeCaption],
  ];
  return (
    <>
      <View style={styles.page}>
        <View style={styles.plate}>
          <Picture source={tolvekLogoBluePNG} label={t.common.tolvek} contentFit="contain" style={styles.logo} />
        </View>
        <Heading>{texts.invitationAcquirePosTerminal}</Heading>
        <Banner source={payingBanner} />
        <Heading>{texts.discoverBenefitsPosTerminal}</Heading>
        {benefits.map(([icon, key]) => (
          <View key={key} style={styles.row}>
            <TablerIcon name={icon} size={gridUnits(4)} color={COLORS.SURFACE[100]} />
            <View style={styles.wide}>
              <TypographyLegacy.Headline color={FontColor.WHITE}>{texts[key]}</TypographyLegacy.Headline>
              <TypographyLegacy.Caption color={FontColor.WHITE}>{texts[`${key}Caption`]}</TypographyLegacy.Caption>
            </View>
          </View>
        ))}
        <Heading>{texts.acceptsAllCards}</Heading>
        <AcceptedCards rows={2} />
        <Heading>{texts.bestComissionForYourBusiness}</Heading>
        <View style={styles.row}>
          {terms.map(([title, figure, caption]) => (
            <View key={title} accessible style={[styles.wide, styles.term]}>
              <Words weight={FontWeight.SEMI_BOLD}>{title}</Words>
              <Words size={FontSize.XL} weight={FontWeight.BOLD}>
                {figure}
              </Words>
              <Words size={FontSize.XS}>{caption}</Words>
            </View>
          ))}
        </View>
      </View>
      {/* The gradient pales only here, below the last white text. */}
      <View style={styles.end}>
        <Picture source={brandGradient} contentFit="fill" style={StyleSheet.absoluteFill} />
        <Banner source={shopBanner} />
      </View>
    </>
  );
}

/**
 * wide has two uses: it keeps the text beside an icon within the space left over, and it gives the
 * two term boxes equal widths.
 */
const styles = StyleSheet.create({
  page: { gap: gridUnits(3), padding: gridUnits(2), backgroundColor: GRADIENT_TOLVEK_COLORS[0] },
  plate: {
    alignSelf: 'center',
    padding: gridUnits(1),
    borderRadius: gridUnits(1),
    backgroundColor: COLORS.SURFACE[100],
  },
  logo: { width: 125, height: 32 },
  row: { flexDirection: 'row', gap: gridUnits(2) },
  wide: { flex: 1 },
  term: {
    gap: gridUnits(0.5),
    padding: gridUnits(1),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.PRIMARY[600],
  },
  end: { padding: gridUnits(2) },
});
