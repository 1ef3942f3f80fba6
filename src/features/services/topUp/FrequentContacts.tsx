import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListItemRadios } from '@/components/lists/ListItemRadios';
import EmptyResult from '@/components/loading/EmptyResult';
import { UndoNotification } from '@/components/notices/UndoNotification';
import { BottomButtonLayout } from '@/components/screens/BottomButtonLayout';
import { Search, SearchType } from '@/components/search/Search';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { TOP_UP_FLOW_SCREENS as Route } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';
import type { TopUpScreenProps } from './routes';

/** Contacts are kept nowhere yet: these show how the list will look. */
const contacts = [
  { name: 'Ana Robles', phoneNumber: '8155550101', carrier: 'Telcel' },
  { name: 'Beto Cantú', phoneNumber: '8155550102', carrier: 'Movistar' },
  { name: 'Carla Leal', phoneNumber: '5555550103', carrier: 'Unefon' },
];

export function FrequentContacts({ navigation }: TopUpScreenProps<'FREQUENT_CONTACTS'>) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState<string>();
  const [isDeleting, setIsDeleting] = useState(false);
  const found = contacts.filter(
    ({ name, phoneNumber }) => name.toLowerCase().includes(search.toLowerCase()) || phoneNumber.includes(search),
  );

  return (
    <BottomButtonLayout
      buttonProps={{
        title: t.common.continue,
        disabled: !chosen,
        onPress: () => navigation.navigate(Route.PHONE_NUMBER, { phoneNumber: chosen }),
      }}
    >
      <View style={styles.page}>
        <Search
          type={SearchType.SECONDARY}
          placeholder={t.serviceControls.searchContact}
          value={search}
          onChangeText={setSearch}
        />
        {found.length === 0 ? (
          <EmptyResult />
        ) : (
          <View>
            {found.map(({ name, phoneNumber }) => (
              <ListItemRadios
                key={phoneNumber}
                selected={phoneNumber === chosen}
                onPress={() => setChosen(phoneNumber)}
                onPressDots={() => setIsDeleting(true)}
                textContent={
                  <>
                    <TypographyLegacy.Paragraph>{name}</TypographyLegacy.Paragraph>
                    <TypographyLegacy.Caption color={FontColor.GREY}>{phoneNumber}</TypographyLegacy.Caption>
                  </>
                }
              />
            ))}
          </View>
        )}
      </View>
      <UndoNotification.DeleteContact
        isNotificationShown={isDeleting}
        setIsNotificationShown={setIsDeleting}
        undoAction={() => setIsDeleting(false)}
      />
    </BottomButtonLayout>
  );
}

const styles = StyleSheet.create({ page: { gap: gridUnits(2), padding: gridUnits(2) } });
