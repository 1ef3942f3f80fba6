/*
 * Builds lines of small print in which plain words and links alternate, each link handing its
 * address to `openAddress`.
 */
import { View } from 'react-native';
import { FontColor, FontSize, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { openAddress } from '@/platform/openAddress';
import { useTranslation } from '@/texts/TranslationProvider';
import { stylesTextLink, TextLink } from './TextLink';

interface ConsentLineProps {
  /** The words before the two links. */
  accept: string;
  /**
   * Both links are drawn even without an address; `openAddress` then receives undefined.
   */
  privacyUrl?: string;
  termsUrl?: string;
}

/** What the applicant agrees to by going on. */
export function ConsentLine({ accept, privacyUrl, termsUrl }: ConsentLineProps) {
  const { privacity, and, terms } = useTranslation().t.finances.applicantForm;
  // The texts are trimmed because the row's own gap separates them; a blank left in a text would
  // widen it, and would be underlined within a link.
  return (
    <View style={stylesTextLink.line}>
      <TypographyLegacy.CaptionSmall>{accept.trim()}</TypographyLegacy.CaptionSmall>
      <TextLink onPress={() => openAddress(privacyUrl)}>{privacity.trim()}</TextLink>
      <TypographyLegacy.CaptionSmall>{and.trim()}</TypographyLegacy.CaptionSmall>
      <TextLink onPress={() => openAddress(termsUrl)}>{terms.trim()}</TextLink>
    </View>
  );
}

/** Leads from an offer to its terms. */
export function ConsultTerms({
  url,
  isOnDark = false,
  size = FontSize.XS,
}: {
  url: string;
  isOnDark?: boolean;
  /**
   * Applies to the words and the link alike, so that the line keeps one size.
   */
  size?: number;
}) {
  // This `terms` is nested under `consultTerms` and is not the text that ConsentLine shows.
  const { consult, terms } = useTranslation().t.finances.home.consultTerms;
  // On a dark background both parts turn white, which leaves the underline and the weight to mark
  // the link.
  return (
    <View style={stylesTextLink.line}>
      <TypographyLegacy.CaptionSmall size={size} color={isOnDark ? FontColor.WHITE : FontColor.DARK}>
        {consult}
      </TypographyLegacy.CaptionSmall>
      <TextLink
        size={size}
        weight={FontWeight.SEMI_BOLD}
        color={isOnDark ? FontColor.WHITE : FontColor.PRIMARY500}
        onPress={() => openAddress(url)}
      >
        {terms}
      </TextLink>
    </View>
  );
}
