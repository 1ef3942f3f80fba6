/*
 * Lays out the stack for changing the shop's address and wraps it in the context that its screens
 * share. The usual path runs from choosing the input, through the map or search and the form, to
 * processing; a refused permission branches off to its own screen. Markers and the new address
 * travel through the context, while route params carry just the kind of input and the shop's
 * previous markers.
 */
import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { arrowLeftPNG } from '@/assets/illustrations/illustrations';
import { tolvekLogoWithName } from '@/assets/logo/logo';
import { BaseHeaderSimple } from '@/components/headers/BaseHeaderSimple';
import { Picture } from '@/components/pictures/Picture';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { getPixelsHeight, getPixelsWidth } from '@/components/tokens/pixels';
import {
  MY_BUSINESS_INFORMATION_EDIT_ADDRESS_SCREENS as Route,
  MY_BUSINESS_INFORMATION_EDIT_SCREENS,
} from '@/navigation/routes';
import { slidingStack } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { MyBusinessInformationEditAddressContextProvider } from './addressContext';
import { Form } from './Form';
import { InputSource } from './InputSource';
import { PermissionsRequired } from './PermissionsRequired';
import { Processing } from './Processing';
import { SelectInputSource } from './SelectInputSource';

const Stack = createStackNavigator();

/**
 * Without onGoBack there is no arrow at all, which is how the screens with no way back use it.
 */
const Header = ({ onGoBack }: { onGoBack?: () => void }) => (
  <BaseHeaderSimple
    rootStyle={styles.root}
    headerStyle={styles.bar}
    centerContent={<Picture source={tolvekLogoWithName} contentFit="contain" style={styles.logo} />}
    onPressLeftContent={onGoBack}
    leftContent={
      onGoBack ? (
        <View>
          <View style={[StyleSheet.absoluteFill, styles.disc]} />
          <Picture source={arrowLeftPNG} contentFit="contain" style={styles.arrow} />
        </View>
      ) : null
    }
  />
);

/**
 * Both header functions stand outside the navigator so that a render does not create new ones,
 * which React could take for a new component and mount afresh.
 */
const header = ({ navigation }: StackHeaderProps) => <Header onGoBack={() => navigation.goBack()} />;
/**
 * Takes away the arrow and the swipe. Android's own back button is not covered by these options,
 * so both screens that use them also call useHoldOnBack.
 */
const noWayBack = { header: () => <Header />, gestureEnabled: false };

/** The steps that move the shop to another address. What they share ends with the stack. */
export function MyBusinessInformationEditAddressNavigator() {
  // currentInfo may be missing; previousMarkers is then undefined, and the map falls back to its
  // default location. As initialParams they are merged with the params given on navigation, so
  // whoever opens the input screen need pass only locationInput.
  const { currentInfo } = useParams(MY_BUSINESS_INFORMATION_EDIT_SCREENS.ADDRESS);
  // The same shade as the header's background, so the bar and the header read as one surface.
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[600]);
  return (
    <MyBusinessInformationEditAddressContextProvider>
      <Stack.Navigator screenOptions={{ ...slidingStack, headerShown: true, header }}>
        <Stack.Screen name={Route.SELECT_INPUT_SOURCE} component={SelectInputSource} />
        <Stack.Screen name={Route.PERMISSIONS_REQUIRED} component={PermissionsRequired} options={noWayBack} />
        <Stack.Screen
          name={Route.INPUT_SOURCE}
          component={InputSource}
          initialParams={{ previousMarkers: currentInfo?.location.markers }}
        />
        <Stack.Screen name={Route.FORM} component={Form} />
        <Stack.Screen name={Route.PROCESSING} component={Processing} options={noWayBack} />
      </Stack.Navigator>
    </MyBusinessInformationEditAddressContextProvider>
  );
}

/**
 * The disc fills the arrow's box, and its radius of 16 is half of the arrow's 32, which makes it a
 * circle. It is drawn first and so lies behind the arrow.
 */
const styles = StyleSheet.create({
  root: { backgroundColor: COLORS.PRIMARY[600] },
  bar: { height: getPixelsHeight(62) },
  logo: { width: getPixelsWidth(93), height: getPixelsWidth(24) },
  disc: { borderRadius: getPixelsWidth(16), backgroundColor: COLORS.PRIMARY[500], opacity: 0.5 },
  arrow: { width: getPixelsWidth(32), height: getPixelsWidth(32) },
});
