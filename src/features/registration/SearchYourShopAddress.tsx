/*
 * Lets a person give the shop's place in one of two ways, both ending on the address screen. Using
 * the phone's position pushes that screen with the address alone; choosing a suggestion first
 * looks up its coordinates and passes them along. The typed text drives the suggestions, and the
 * screen shows a list, a loader, a failure or a picture to match. Since answers can arrive late,
 * each lookup checks that it is still the newest, and leaving goes through `leave`.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { placePNG } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { letDoubleTapPass } from '@/components/layout/TouchGround';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { SelectableListItem } from '@/components/lists/SelectableListItem';
import { Loader } from '@/components/loading/Loader';
import { Picture } from '@/components/pictures/Picture';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { Search, SearchType } from '@/components/search/Search';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FONT_ALIGNMENT, Typography } from '@/components/typography/Typography';
import { EventType } from '@/domain/tracking/analytics';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { useNavigation, useParams, usePlaceAutocompleter } from '@/ports/accessors';
import type { PlacePrediction } from '@/ports/places';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useNewest } from '@/state/hooks/useNewest';
import { useSendOnShow } from '@/state/hooks/useSendOnShow';
import { usePlaceSuggestions } from '@/state/usePlaceSuggestions';
import { useTranslation } from '@/texts/TranslationProvider';
import { DumpBreadcrumbs } from './DumpBreadcrumbs';
import { LocationPermission } from './LocationPermission';

/** Where the shop is: where the phone is now, or an address that is searched for. */
export function SearchYourShopAddress() {
  const { t } = useTranslation();
  const { address } = useParams(RegistrationFlowScreen.SEARCH_YOUR_SHOP_ADDRESS);
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { placeAutocompleter } = usePlaceAutocompleter();
  // A square of 60% of the window's width: 216 on a window 360 wide.
  const pictureSide = useWindowDimensions().width * 0.6;
  // Goes from false to true only. Once the search field is open, using the position remains
  // possible through the text button shown while there are no suggestions.
  const [isSearching, setSearching] = useState(false);
  // True until the permission check answers, so the position button does not start out disabled
  // for those who have allowed it already.
  const [isPositionAllowed, setPositionAllowed] = useState(true);
  // The `placeId` of the suggestion being looked up. Its row shows a spinner in place of the pin;
  // undefined means that no lookup is awaited.
  const [pressed, setPressed] = useState<string>();
  const [text, setText] = useState('');
  const { suggestions, isAwaitingFirst, hasFailed, searchAgain } = usePlaceSuggestions(text);
  const { hasLeft, leave } = useLeaving();
  const { begin } = useNewest();
  useSendOnShow(EventType.REGISTER_ADDRESS);

  function startSearching() {
    setSearching(true);
    letDoubleTapPass();
  }
  // Passes no `location`, which is how the next screen can tell this way from a chosen suggestion.
  const startFromPosition = () => leave(() => currentFlow.pushToYourShopAddress({ address }));

  // Rows stay pressable during a lookup, so several can overlap. Press A and then B: the spinner
  // moves to B, and A's answer is dropped whenever it arrives, so only B can lead on or raise the
  // alert.
  async function choose({ mainText, secondaryText, placeId }: PlacePrediction) {
    const isNewest = begin();
    setPressed(placeId);
    // A failed lookup is turned into undefined, so it ends in the same alert as an address without
    // a location, and the spinner is cleared in both cases.
    const location = await placeAutocompleter
      .getLocationFromAddress(`${mainText}, ${secondaryText}`)
      .catch(() => undefined);
    // Has to come before the spinner is cleared: by now `pressed` may belong to a newer row, and
    // an old answer would take that row's spinner away.
    if (!isNewest()) return;
    setPressed(undefined);
    // The alert is held back once the screen has been left, for example by using the position
    // while the lookup was still running.
    if (location) leave(() => currentFlow.pushToYourShopAddress({ address, location }));
    else if (!hasLeft()) showAlert('Error', t.checkCoverage.notFoundLocations);
  }

  // The picture fills the screen only when there is nothing else to show: no failure, no
  // suggestions and no first answer awaited. A failure can stand below older suggestions, as the
  // two are decided apart. With taps persisting as "handled", the first tap on a suggestion
  // reaches its row while the keyboard is open, instead of only closing the keyboard. The
  // permission dialog sits outside the scroll view and reports into `isPositionAllowed`.
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <ViewAvoidingKeyboard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <DumpBreadcrumbs style={{ width: '33%' }} />
          <Typography.H3 role="heading">{t.yourShopAddress.addYourShopAddress}</Typography.H3>
          {isSearching ? (
            <Search
              type={SearchType.SECONDARY}
              placeholder={t.yourShopMap.searchTheAddress}
              value={text}
              onChangeText={setText}
              onSubmitEditing={searchAgain}
              autoFocus
            />
          ) : (
            <Button.Primary
              icon="current-location"
              title={t.yourShopMap.orUseYourLocation}
              disabled={!isPositionAllowed}
              onPress={startFromPosition}
            />
          )}
          {!isSearching ? (
            <TextButton title={t.yourShopMap.enterManually} onPress={startSearching} />
          ) : suggestions.length > 0 ? (
            <View>
              {suggestions.map((suggestion) => (
                <SelectableListItem
                  key={suggestion.placeId}
                  fullWidth
                  title={suggestion.mainText}
                  caption={suggestion.secondaryText}
                  renderLeftAdornment={() =>
                    pressed === suggestion.placeId ? (
                      <ActivityIndicator
                        accessibilityLabel={t.common.loading}
                        color={COLORS.PRIMARY[500]}
                        style={styles.waiting}
                      />
                    ) : (
                      <TablerIcon name="map-pin" size={24} color={COLORS.SURFACE[500]} />
                    )
                  }
                  onPress={() => void choose(suggestion)}
                />
              ))}
            </View>
          ) : (
            <TextButton title={t.yourShopMap.orUseYourLocation} onPress={startFromPosition} />
          )}
          {isAwaitingFirst && <Loader />}
          {hasFailed ? (
            <ReadFailure sharesScreen silent error={hasFailed} onRetry={searchAgain} />
          ) : (
            suggestions.length === 0 &&
            !isAwaitingFirst && (
              <Picture source={placePNG} style={[styles.picture, { width: pictureSide, height: pictureSide }]} />
            )
          )}
        </ScrollView>
      </ViewAvoidingKeyboard>
      <LocationPermission onChange={setPositionAllowed} />
    </SafeAreaScreen>
  );
}

/**
 * The quieter of the two ways on: it opens the search at first, and offers the position once the
 * search is open.
 */
const TextButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.textButton}>
    <Typography.Headline alignment={FONT_ALIGNMENT.CENTER} color="PRIMARY500">
      {title}
    </Typography.Headline>
  </Pressable>
);

/**
 * The spinner's box is 24 by 24, the same as the pin it replaces, so the text of a row does not
 * jump when it is pressed.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: gridUnits(2), padding: gridUnits(2) },
  waiting: { width: 24, height: 24 },
  textButton: { minHeight: gridUnits(6), justifyContent: 'center' },
  picture: { alignSelf: 'center', marginTop: gridUnits(3) },
});
