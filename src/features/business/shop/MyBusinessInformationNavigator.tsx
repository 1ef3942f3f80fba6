/*
 * Nests two stacks: the outer one holds the profile and the edit route, the inner one holds the
 * screens that edit. The edit route's parameters name the inner screen to begin with and carry the
 * information to be changed. They are read once in between and passed down as the initial
 * parameters of the address editor.
 */
import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { BaseHeaderSimple } from '@/components/headers/BaseHeaderSimple';
import { gridUnits } from '@/components/tokens/gridUnits';
import {
  MY_BUSINESS_INFORMATION_EDIT_SCREENS as EditRoute,
  MY_BUSINESS_INFORMATION_SCREENS as Route,
} from '@/navigation/routes';
import { slidingStack, stackOptions } from '@/navigation/stackOptions';
import { useParams } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { MyBusinessInformationEditAddressNavigator } from '../address/MyBusinessInformationEditAddressNavigator';
import { MyBusinessInformation } from './MyBusinessInformation';

const Stack = createStackNavigator();
const EditStack = createStackNavigator();

function MyBusinessInformationEditNavigator() {
  // The editor receives the information under another name: currentInformation becomes
  // currentInfo. A change to either name has to be made on both sides.
  const { screen, currentInformation } = useParams(Route.EDIT);
  // A navigator reads its initial route only when it mounts, so a different screen parameter does
  // not move an edit stack that is already open.
  return (
    <EditStack.Navigator initialRouteName={screen} screenOptions={stackOptions}>
      <EditStack.Screen
        name={EditRoute.ADDRESS}
        component={MyBusinessInformationEditAddressNavigator}
        initialParams={{ currentInfo: currentInformation }}
      />
    </EditStack.Navigator>
  );
}

/**
 * Used for the detail route alone. The title comes from that route's options, so it follows the
 * translation given there.
 */
const header = ({ navigation, options }: StackHeaderProps) => (
  // As high as the account's header before it, also on a low phone.
  <BaseHeaderSimple
    headerStyle={{ height: gridUnits(6) }}
    title={options.title}
    onPressLeftContent={() => navigation.goBack()}
  />
);

/** The shop's profile, and what changes it. */
export function MyBusinessInformationNavigator() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={slidingStack}>
      <Stack.Screen
        name={Route.DETAIL}
        component={MyBusinessInformation}
        options={{ headerShown: true, header, title: t.myBusinessInformation.myBusiness }}
      />
      <Stack.Screen name={Route.EDIT} component={MyBusinessInformationEditNavigator} />
    </Stack.Navigator>
  );
}
