import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { PartnerLogos } from '@/components/financing/PartnerLogos';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { TOLVEK_CONTACT_PHONE } from '@/config/contact';
import { groupPhoneDigits } from '@/domain/phoneNumber';
import { digitsOf } from '@/domain/text';
import { openAddress } from '@/platform/openAddress';
import { useExternalBottomSheet } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';

interface PropagaInformationModalProps {
  refBottomSheet: Ref<ExternalBottomSheetHandle>;
  /** Closes the sheet. */
  handleModal?: () => void;
  /** Runs after that. */
  onPressPrimary?: () => void;
}

const Answer = TypographyLegacy.CaptionSmall;

const Question = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <TypographyLegacy.CaptionSemiBold role="heading">{title}</TypographyLegacy.CaptionSemiBold>
    <Answer>{children}</Answer>
  </View>
);

/** Who the lender is, and how one pays. */
export function PropagaInformationModal({ refBottomSheet, handleModal, onPressPrimary }: PropagaInformationModalProps) {
  const { t } = useTranslation();
  const { ExternalBottomSheet } = useExternalBottomSheet();
  const texts = t.finances.propagaInformation;
  const { enterTo, steps, details } = texts.howPayDetails;
  const phone = digitsOf(TOLVEK_CONTACT_PHONE);

  return (
    <ExternalBottomSheet
      refBottomSheet={refBottomSheet}
      height={580}
      content={
        <>
          <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
            <TypographyLegacy.H3 role="heading" alignment={FontAlignment.CENTER}>
              {texts.title}
            </TypographyLegacy.H3>
            <View style={styles.logos}>
              <PartnerLogos withPropaga />
            </View>
            <Question title={texts.whatIsPropaga}>{texts.propagaDetails}</Question>
            <Question title={texts.howPay}>
              {enterTo} <Answer weight={FontWeight.SEMI_BOLD}>{steps}</Answer> {details}
            </Question>
            <Question title={texts.propagaRequeriments}>{texts.propagaRequerimentsDetails}</Question>
            <Question title={texts.moreAboutPropaga}>
              {texts.moreAboutPropagaDetails}
              <Answer
                role="link"
                weight={FontWeight.SEMI_BOLD}
                color={FontColor.PRIMARY500}
                // Without Mexico's code the first digits would be read as another country's.
                onPress={() => openAddress(`https://wa.me/52${phone}`)}
              >
                {groupPhoneDigits(phone)}
              </Answer>
            </Question>
          </ScrollView>
          <Button.Primary
            title={t.common.understood}
            onPress={() => {
              handleModal?.();
              onPressPrimary?.();
            }}
            style={styles.button}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: gridUnits(1.5), paddingBottom: gridUnits(2) },
  logos: {
    alignSelf: 'center',
    paddingHorizontal: gridUnits(2.5),
    paddingVertical: gridUnits(1),
    borderRadius: gridUnits(3),
    backgroundColor: COLORS.PRIMARY[600],
  },
  button: { marginVertical: gridUnits(2) },
});
