import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { FormField } from '@/components/forms/FormField';
import { useFaultInSight } from '@/components/forms/useFaultInSight';
import { Card } from '@/components/layout/Card';
import { DumpDropShadowStyle } from '@/components/layout/DumpDropShadowStyle';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { Loader } from '@/components/loading/Loader';
import { Banner } from '@/components/notices/Banner';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { getPixelsHeight } from '@/components/tokens/pixels';
import { Typography } from '@/components/typography/Typography';
import { DEFAULT_LOCATION } from '@/config/constants';
import { isRefusal } from '@/domain/isRefusal';
import type { Location } from '@/domain/location';
import { getAddressFieldError } from '@/domain/shopAddress';
import { RegistrationFlowScreen, RootFlowName } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import {
  useKeyboard,
  useLocationManager,
  useMapWithSliderComponent,
  useNavigation,
  useParams,
  usePlaceAutocompleter,
} from '@/ports/accessors';
import type { PlaceMarker } from '@/ports/places';
import { useHandleGlobalError } from '@/state/errorBus';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useVerifyCoverage } from '@/state/session';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { DumpBreadcrumbs } from './DumpBreadcrumbs';
import { addressKeys, addressLine, checked, edited, emptyForm, filled, firstFault, notServed } from './shopAddressForm';

const screen = RegistrationFlowScreen.YOUR_SHOP_ADDRESS;

/** The shop's address, as far as its position tells it; the person mends the rest. */
export function YourShopAddress() {
  const { t } = useTranslation();
  const texts = t.yourShopAddress;
  const { address, location: chosen } = useParams(RegistrationFlowScreen.YOUR_SHOP_ADDRESS);
  const { currentFlow } = useNavigation(RootFlowName.REGISTRATION);
  const { handleGlobalError } = useHandleGlobalError();
  const { placeAutocompleter } = usePlaceAutocompleter();
  const { keyboard } = useKeyboard();
  const { MapWithSlider } = useMapWithSliderComponent();
  const { verifyCoverage, isLoading: isChecking } = useVerifyCoverage();
  const [form, setForm, freshForm] = useFreshState(emptyForm);
  const [places, setPlaces] = useState<PlaceMarker[]>([]);
  const position = useShopPosition(chosen);
  const { hasLeft, leave } = useLeaving();
  const fault = firstFault(form);
  const { scrolling, onFieldLayout, onFieldFocus, onFieldBlur } = useFaultInSight(fault);
  useSetScreenAnalytics(screen);

  /** Only the service's own "no" says something about the zone: else it is asked about again on the way on. */
  async function isServed(zipCode: string) {
    try {
      return await verifyCoverage(zipCode);
    } catch (error) {
      if (!hasLeft()) handleGlobalError({ error, screen });
      return isRefusal(error) ? false : undefined;
    }
  }

  const takePlaces = useEffectEvent(async (found: PlaceMarker[]) => {
    setPlaces(found);
    const place = found[0]?.address;
    if (!place || hasLeft()) return;
    setForm((before) => filled(before, place));
    if (freshForm().touched.includes('zipCode')) return;
    const answer = await isServed(place.zipCode || (address?.zipCode ?? ''));
    if (answer === false) setForm((before) => notServed(before, place.zipCode));
  });
  const tellNotFound = useEffectEvent(() => {
    if (!hasLeft()) showAlert('Error', t.checkCoverage.notFoundLocations);
  });
  useEffect(() => {
    if (position) void placeAutocompleter.getAddressFromLocation(position).then(takePlaces, tellNotFound);
  }, [placeAutocompleter, position]);

  async function next() {
    keyboard.dismiss();
    const { zipCode } = freshForm().values;
    // What is no postal code needs no question to the server.
    const answer = getAddressFieldError(zipCode, 'zipCode') ?? (await isServed(zipCode));
    if (answer === undefined) return;
    const result = answer === false ? notServed(freshForm(), zipCode) : checked(freshForm());
    setForm(result);
    if (firstFault(result) || !position) return;
    leave(() => currentFlow.pushToYourShop({ address: { ...result.values, city: '' }, location: position }));
  }

  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      {form.errors.zipCode && (
        <Card style={styles.warning}>
          <Banner.Warning
            rounded
            iconName="alert-circle"
            title={texts.postalCodeWarning.title}
            description={texts.postalCodeWarning.body}
          />
        </Card>
      )}
      <ViewAvoidingKeyboard>
        <ScrollView ref={scrolling} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <DumpBreadcrumbs style={{ width: '66%' }} />
          <Typography.H3 role="heading">{texts.validateAddress}</Typography.H3>
          {addressKeys.map((key) => (
            <View key={key} onLayout={(event) => onFieldLayout(key, event)}>
              <FormField
                formKey={key}
                value={form.values[key]}
                error={form.errors[key]}
                translations={texts.form}
                updateForm={(value) => setForm((before) => edited(before, key, value))}
                onFocus={() => onFieldFocus(key)}
                checkField={() => {
                  onFieldBlur(key);
                  setForm((before) => checked(before, [key]));
                }}
              />
            </View>
          ))}
          <Typography.ParagraphSemiBold>{texts.validateThatYourAddressIsCorrect}</Typography.ParagraphSemiBold>
          <Typography.Caption>{addressLine(form)}</Typography.Caption>
          <View onTouchStart={() => keyboard.dismiss()} style={styles.map}>
            <MapWithSlider markers={places} showOnlySelectedMarker hideSlider hideManualInsertButton />
          </View>
        </ScrollView>
        <DumpDropShadowStyle>
          <Button.Primary
            title={t.common.next}
            disabled={Boolean(fault)}
            isLoading={!position || isChecking}
            onPress={() => void next()}
          />
        </DumpDropShadowStyle>
      </ViewAvoidingKeyboard>
      {isChecking && (
        <View style={styles.checking}>
          <Loader activityIndicatorProps={{ color: COLORS.PRIMARY[400] }} />
        </View>
      )}
    </SafeAreaScreen>
  );
}

/** The place that was picked, else where the phone is, else the middle of the city. It is found out once. */
function useShopPosition(picked?: Location) {
  const { locationManager } = useLocationManager();
  const [position, setPosition] = useState(picked);
  useEffect(() => {
    if (picked) return;
    void locationManager
      .getCurrentPositionLocation()
      .then((answer) => setPosition(answer.success ? answer.location : DEFAULT_LOCATION));
  }, [locationManager, picked]);
  return position;
}

const styles = StyleSheet.create({
  warning: { margin: gridUnits(2) },
  content: { gap: gridUnits(2), padding: gridUnits(2) },
  map: { height: getPixelsHeight(200), overflow: 'hidden' },
  /** Covers the form, which keeps its place. */
  checking: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.SURFACE[100] },
});
