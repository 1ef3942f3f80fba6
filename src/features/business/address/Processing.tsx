/*
 * Sends the new address and waits for the outcome, then leaves by itself. The address is taken
 * from the context, where the form put it; an update leads to a fresh business information page,
 * and any other outcome leads to the form.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { clock3DPng } from '@/assets/illustrations/illustrations';
import { useHoldOnBack } from '@/components/screens/useHoldOnBack';
import { COLORS } from '@/components/tokens/colors';
import { FONT_COLOR, Typography } from '@/components/typography/Typography';
import { MY_BUSINESS_INFORMATION_EDIT_SCREENS, RootFlowName } from '@/navigation/routes';
import { useIsFocused, useNavigation } from '@/ports/accessors';
import { useOnce } from '@/state/hooks/useOnce';
import {
  useMyBusinessInformationEditAddressContext,
  useMyBusinessInformationEditAddressUpdaterContext,
} from './addressContext';
import { MARGIN } from './frames';
import { CardStep, useAddressTexts } from './steps';
import { useAddressUpdate } from './useAddressUpdate';

export function Processing() {
  const { title, subtitle, loading } = useAddressTexts().form.processing;
  const { resetToMyBusinessInformation } = useNavigation(RootFlowName.MY_ACCOUNT).currentFlow;
  const { pushToForm } = useNavigation(MY_BUSINESS_INFORMATION_EDIT_SCREENS.ADDRESS).currentFlow;
  const { newAddress } = useMyBusinessInformationEditAddressContext();
  const { setNewAddress } = useMyBusinessInformationEditAddressUpdaterContext();
  const outcome = useAddressUpdate(newAddress);
  const isFocused = useIsFocused();
  // The hold lasts as long as there is a new address in the context, so clearing that address is
  // also what ends it.
  const { pass } = useHoldOnBack(Boolean(newAddress), undefined, { holdsSteps: true });

  // A link may have opened something above this screen: it leads on when it is in front again.
  useOnce(
    () => {
      // Cleared before moving on, so the hold on back does not outlast the work. The destination
      // is still chosen by the outcome this callback was created with, whatever the cleared
      // address does to the next render.
      setNewAddress(undefined);
      // Only 'updated' counts as success; every other outcome that is set takes the person to the
      // form.
      pass(outcome === 'updated' ? resetToMyBusinessInformation : pushToForm);
    },
    Boolean(outcome) && isFocused,
  );

  const wait = (
    <View style={styles.wait}>
      <ActivityIndicator aria-hidden color={COLORS.PRIMARY[300]} />
      <Typography.CaptionSmall color={FONT_COLOR.PRIMARY300}>{loading}</Typography.CaptionSmall>
    </View>
  );
  return <CardStep picture={clock3DPng} pictureWidth={140} title={title} subtitle={subtitle} footer={wait} />;
}

const styles = StyleSheet.create({
  wait: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: MARGIN / 2, marginTop: MARGIN },
});
