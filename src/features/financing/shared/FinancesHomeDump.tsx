/*
 * Lays out a lender's welcome page as a scrolling column with a fixed bar and one button below it.
 * The caller hands in the offer as children and the advice as a ready node; Offer and Advice,
 * drawn for the same dark background, fit those two places. Texts that do not depend on the lender
 * come from the translation table. The page keeps no state: loading and the button's press belong
 * to the caller.
 */
import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { buyNowPicture, checkYellowPicture, offerPicture } from '@/assets/financing/pictures';
import { Button } from '@/components/buttons/Button';
import { Picture } from '@/components/pictures/Picture';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import { BottomBar } from './FormStep';
import { ConsultTerms } from './legalLines';

/**
 * The height is a minimum that includes `marginTop`, because padding counts within it. With a
 * height of 300 and a `marginTop` of 40, rows start 40 down and the block stays 300 tall until its
 * content needs more.
 */
interface FinancesHomeDumpProps {
  /** Behind the requirements, which start `marginTop` below its top. It grows when they need more room. */
  backTwoImg: { sourceBackTwo: ImageProps['source']; backTwoImageHeight: number; marginTop: number };
  /**
   * Reaches the button alone; the offer and the requirements stay in sight meanwhile.
   */
  isLoading?: boolean;
  handleButton: () => void;
  /**
   * Each text is also its row's React key, so the texts must differ from one another.
   */
  requirements: string[];
  /**
   * A rendered node, not a component, in spite of the capital: it is placed as it is.
   */
  AdviceCredit: ReactNode;
  /**
   * Left out or empty, the page has no line leading to the terms.
   */
  TermsAndConditionsUrl?: string;
  /** The offer. */
  children: ReactNode;
}

/** A welcome page: what a lender offers, and what it asks for. */
export function FinancesHomeDump({
  backTwoImg: { sourceBackTwo, backTwoImageHeight, marginTop },
  isLoading,
  handleButton,
  requirements,
  AdviceCredit,
  TermsAndConditionsUrl,
  children,
}: FinancesHomeDumpProps) {
  const { requirementsTitle, button } = useTranslation().t.finances.home;
  // The same colour as the page's background, so that the status bar and the page join without an
  // edge.
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[600]);
  return (
    <View style={styles.page}>
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Picture source={buyNowPicture} contentFit="contain" style={styles.heading} />
        {children}
        <TypographyLegacy.H3 role="heading" {...centredWhite}>
          {requirementsTitle}
        </TypographyLegacy.H3>
        <View style={[styles.requirements, { minHeight: backTwoImageHeight, paddingTop: marginTop }]}>
          <Picture source={sourceBackTwo} contentFit="cover" contentPosition="top" style={StyleSheet.absoluteFill} />
          {requirements.map((requirement) => (
            <View key={requirement} style={styles.row}>
              <Picture source={checkYellowPicture} style={styles.check} />
              <TypographyLegacy.Caption color={FontColor.WHITE} style={styles.requirement}>
                {requirement}
              </TypographyLegacy.Caption>
            </View>
          ))}
          <View style={styles.advice}>
            {AdviceCredit}
            {TermsAndConditionsUrl ? <ConsultTerms url={TermsAndConditionsUrl} isOnDark /> : null}
          </View>
        </View>
      </ScrollView>
      <BottomBar>
        <Button.Primary title={button} isLoading={isLoading} onPress={handleButton} />
      </BottomBar>
    </View>
  );
}

/**
 * Spread into several texts here. It may stand below the page component because it is read during
 * rendering, after the module has loaded.
 */
const centredWhite = { color: FontColor.WHITE, alignment: FontAlignment.CENTER };

/**
 * Both texts must arrive ready to show: `amount` is set into the translated credit text, `term` is
 * printed unchanged. The picture comes first and is positioned absolutely, so it lies behind the
 * words and adds nothing to the height, which follows from the texts and the padding.
 */
export function Offer({ amount, term }: { amount: string; term: string }) {
  const { creditTitle, creditNumber } = useTranslation().t.finances.home;
  return (
    <View style={styles.offer}>
      <Picture source={offerPicture} contentFit="cover" style={StyleSheet.absoluteFill} />
      <TypographyLegacy.H3 role="heading" {...centredWhite}>
        {creditTitle}
      </TypographyLegacy.H3>
      <View style={styles.pill}>
        <TypographyLegacy.H1 color={FontColor.YELLOW}>{creditNumber(amount)}</TypographyLegacy.H1>
      </View>
      <TypographyLegacy.Caption {...centredWhite}>{term}</TypographyLegacy.Caption>
    </View>
  );
}

/**
 * Takes a plain string, since the whole advice is one text element in one look.
 */
export const Advice = ({ children }: { children: string }) => (
  <TypographyLegacy.CaptionSmall color={FontColor.LIGHT} alignment={FontAlignment.CENTER}>
    {children}
  </TypographyLegacy.CaptionSmall>
);

/**
 * `content`, `requirements` and `advice` all grow: on a tall screen the spare height passes down
 * to the advice, whose content then sits at the lower end, and on a low one the column scrolls.
 * `requirement` shrinks so that a long text wraps beside its check mark instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.PRIMARY[600] },
  content: { flexGrow: 1, gap: gridUnits(1.5) },
  heading: { height: gridUnits(15) },
  offer: { alignItems: 'center', gap: gridUnits(1), paddingVertical: gridUnits(1.5) },
  pill: {
    paddingHorizontal: gridUnits(3),
    paddingVertical: gridUnits(1),
    borderRadius: gridUnits(4),
    backgroundColor: COLORS.PRIMARY[800],
  },
  requirements: { flexGrow: 1, gap: gridUnits(1.5), paddingHorizontal: gridUnits(4), paddingBottom: gridUnits(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1.5) },
  check: { width: gridUnits(2.5), height: gridUnits(2.5) },
  requirement: { flexShrink: 1 },
  advice: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: gridUnits(1) },
});
