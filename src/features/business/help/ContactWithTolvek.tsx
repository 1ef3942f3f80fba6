/*
 * Offers the ways to reach support on one page: a button that opens the phone, and the other
 * contact channels below it. A picture between the words and the button takes up the free height.
 */
import { StyleSheet, View } from 'react-native';
import { supportPicture } from '@/assets/business/pictures';
import { Button } from '@/components/buttons/Button';
import { ContactChannels } from '@/components/contact/ContactChannels';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { ContactFlowScreen } from '@/navigation/routes';
import { useContactManager } from '@/ports/accessors';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { ScrollingPage } from '../ScrollingPage';

export function ContactWithTolvek() {
  const texts = useTranslation().t.contactWithTolvek;
  const { contactManager } = useContactManager();
  useSetScreenAnalytics(ContactFlowScreen.CONTACT_TOLVEK);
  // A failure to open the phone is dropped without a message. The `catch` has to stay, as `void`
  // alone would leave the rejection unhandled.
  return (
    <ScrollingPage>
      <TypographyLegacy.H2 role="heading">{texts.helpUsUnderstandYourSituation}</TypographyLegacy.H2>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{texts.pleaseContactUsToHelpYou}</TypographyLegacy.Paragraph>
      <View style={styles.rest}>
        <Picture source={supportPicture} contentFit="contain" style={styles.picture} />
      </View>
      <Button.Primary
        title={texts.callTheTolvekContact}
        onPress={() => void contactManager.openPhone().catch(() => undefined)}
      />
      <ContactChannels centered />
    </ScrollingPage>
  );
}

/**
 * `rest` grows into the free height and so pushes the button and channels down. The picture grows
 * with it between 12 and 29 grid units; beyond that it stays centred in the space left.
 */
const styles = StyleSheet.create({
  rest: { flexGrow: 1, justifyContent: 'center' },
  /** On a low phone it gives way to the channels. */
  picture: { flexGrow: 1, minHeight: gridUnits(12), maxHeight: gridUnits(29) },
});
