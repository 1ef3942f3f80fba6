/*
 * Finds the shop's address by typing. The text feeds the place suggestions; choosing one has its
 * location looked up and marked, and from then on the field shows the marker's address in place of
 * the typed text. Typing again drops the marker and brings the suggestions back, so what the field
 * shows is always either the marker or the text, with the marker first.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type TextInput } from 'react-native';
import { SeparateStepper } from '@/components/headers/SeparateStepper';
import { SelectableListItem } from '@/components/lists/SelectableListItem';
import { Loader } from '@/components/loading/Loader';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { Search } from '@/components/search/Search';
import { COLORS } from '@/components/tokens/colors';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { parseAddress } from '@/domain/parseAddress';
import { usePlaceAutocompleter } from '@/ports/accessors';
import type { PlacePrediction } from '@/ports/places';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOnce } from '@/state/hooks/useOnce';
import { usePlaceSuggestions } from '@/state/usePlaceSuggestions';
import { useMyBusinessInformationEditAddressContext } from './addressContext';
import { MARGIN } from './frames';
import { Heading, useAddressTexts } from './steps';
import type { MarkerChoice } from './useMarkerChoice';

/**
 * Defined once outside the component, so all rows share one function across renders.
 */
const pin = () => <TablerIcon name="map-pin" color={COLORS.SURFACE[500]} />;

export function ManualInput({ mark, unmark }: MarkerChoice) {
  const { title, subTitle, searchPlaceholder } = useAddressTexts().form;
  const { placeAutocompleter } = usePlaceAutocompleter();
  const { markers } = useMyBusinessInformationEditAddressContext();
  const { inFront } = useLeaving();
  const scrolling = useRef<ScrollView>(null);
  const field = useRef<TextInput>(null);
  // A ref and not state: the place is read only when the view is laid out, and noting it should
  // not cause a render.
  const fieldTop = useRef(0);
  const [typed, setTyped] = useState('');
  const { suggestions, isAwaitingFirst, hasFailed, searchAgain } = usePlaceSuggestions(typed);
  // Starts the search without a marker, as one left from an earlier visit would fill the field and
  // hide the suggestions.
  useOnce(unmark);

  // The marker has to go as well as the text being kept, since a marker's address takes precedence
  // in the field and the new letters would not be seen. After a choice the edited text is the
  // whole address shown, and that becomes the next search.
  const type = inFront((text: string) => {
    unmark();
    setTyped(text);
  });
  // The two lines of a suggestion are joined into one query: "Av. Central 10" and "Centro, Puebla"
  // give "Av. Central 10, Centro, Puebla". Focus goes back to the field only when mark reports a
  // result.
  const choose = async ({ mainText, secondaryText }: PlacePrediction) => {
    if (await mark(placeAutocompleter.getLocationFromAddress(`${mainText}, ${secondaryText}`))) field.current?.focus();
  };

  const chosen = markers?.[0]?.address;
  return (
    <ScrollView
      ref={scrolling}
      keyboardShouldPersistTaps="handled"
      // On a small phone the keyboard leaves room for the field and one place, once the title is out of the way.
      onLayout={() => field.current?.isFocused() && scrolling.current?.scrollTo({ y: fieldTop.current })}
      contentContainerStyle={styles.column}
    >
      <SeparateStepper index={0} steps={3} withCounter />
      <Heading title={title} subtitle={subTitle} />
      <View
        onLayout={({ nativeEvent }) => {
          // Measured against the scrolled content, because this View is its direct child; wrapped
          // in another View, the number would no longer suit scrollTo.
          fieldTop.current = nativeEvent.layout.y;
        }}
      >
        <Search
          ref={field}
          placeholder={searchPlaceholder}
          value={chosen ? parseAddress(chosen) : typed}
          onChangeText={type}
        >
          {!chosen &&
            suggestions.map((place) => (
              <SelectableListItem
                key={place.placeId}
                fullWidth
                title={place.mainText}
                caption={place.secondaryText}
                renderLeftAdornment={pin}
                onPress={() => void choose(place)}
              />
            ))}
        </Search>
      </View>
      {isAwaitingFirst && <Loader />}
      {hasFailed && <ReadFailure sharesScreen silent error={hasFailed} onRetry={searchAgain} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ column: { gap: MARGIN, padding: MARGIN } });
