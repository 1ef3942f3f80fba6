import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { PersonalInformationField } from '@/domain/session/UserInformation';
import { MyAccountFlowScreen, RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useOnReturn } from '@/state/hooks/useOnFocus';
import { useGetUserInformation, useIsSavingPersonalInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { Highlight, Introduction } from '../Introduction';
import { ScrollingPage } from '../ScrollingPage';
import { Unread } from '../Unread';
import { personalValues } from './accountFacts';
import { MyAccountLabelWithText } from './MyAccountLabelWithText';
import { useProfilePhoto } from './useProfilePhoto';

const PHOTO = gridUnits(8);

function Photo({ address, label }: { address?: string; label: string }) {
  // An address may be given for a photo that was never stored.
  const [broken, setBroken] = useState<string>();
  if (!address || address === broken) return <TablerIcon name="user-circle" size={PHOTO} color={COLORS.BLACK} />;
  return (
    <Card style={styles.round}>
      <Picture
        source={{ uri: address }}
        label={label}
        onError={() => setBroken(address)}
        style={[styles.photo, styles.round]}
      />
    </Card>
  );
}

export function MyPersonalInformation() {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(RootFlowName.MY_ACCOUNT);
  const { userInformation, error, refetch } = useGetUserInformation();
  const { address, pick } = useProfilePhoto();
  const isSaving = useIsSavingPersonalInformation();
  useOnReturn(refetch);

  if (!userInformation)
    return <Unread silent error={error} screen={MyAccountFlowScreen.MY_PERSONAL_INFORMATION} onRetry={refetch} />;

  const texts = t.myPersonalInformation;
  const values = personalValues(userInformation);
  return (
    <ScrollingPage>
      <Introduction title={texts.myData}>
        {texts.description.initial}
        <Highlight>{texts.description.chargeByCard}</Highlight>
        {texts.description.and}
        <Highlight>{texts.description.payServices}</Highlight>
        {texts.description.withYour}
        <Highlight>{t.common.terminalTolvek}</Highlight>.
      </Introduction>
      <TypographyLegacy.Caption>{texts.photo}</TypographyLegacy.Caption>
      <View style={styles.row}>
        <Photo address={address} label={texts.photo} />
        <Button.Secondary small icon="edit" title={texts.editPhoto} onPress={pick} />
      </View>
      {Object.values(PersonalInformationField).map((field) => (
        <MyAccountLabelWithText key={field} label={texts[field]} text={values[field]} />
      ))}
      <Button.Secondary
        title={texts.updateInformation}
        isLoading={isSaving}
        onPress={currentFlow.pushToEditPersonalInformation}
      />
    </ScrollingPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(2), marginTop: gridUnits(-1) },
  photo: { width: PHOTO, height: PHOTO },
  round: { borderRadius: PHOTO / 2 },
});
