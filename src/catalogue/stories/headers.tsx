/*
 * Lays out the header variants one under another, and runs a small real stack navigator to show
 * how one header gives way to the next. The static list needs no navigation state, so its handlers
 * do nothing. The transition part builds three page components from one factory; each pushes the
 * following page, and the screen options decide which header belongs to it.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationProp } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BaseHeaderSimple } from '@/components/headers/BaseHeaderSimple';
import { BottomSheetHeader } from '@/components/headers/BottomSheetHeader';
import { HeaderHome } from '@/components/headers/HeaderHome';
import { HeaderStack } from '@/components/headers/HeaderStack';
import { NumeredStep } from '@/components/headers/NumeredStep';
import { BLUE_HEADER, stackHeader, WHITE_HEADER } from '@/components/headers/stackHeader';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * Passing a handler, even an empty one, matters to the result: the headers are given different
 * sets of callbacks to show their different contents.
 */
const nothing = () => {};

export function Headers() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <HeaderHome onPressAction={nothing} />
      <HeaderHome stack onPressAction={nothing} />
      <BaseHeaderSimple title="Mi negocio" onPressLeftContent={nothing} />
      <HeaderStack title="Mis pedidos" onGoBack={nothing} {...BLUE_HEADER} />
      <HeaderStack title="Agregar nueva tarjeta" onGoBack={nothing} onResetToStart={nothing} {...WHITE_HEADER} />
      <HeaderStack
        title="Información para la facturación de mis pedidos"
        canGoBack={false}
        shopName="Abarrotes La Esperanza"
        {...WHITE_HEADER}
      />
      <HeaderStack title="Tu negocio" onGoBack={nothing} onResetToStart={nothing} index={1} steps={3} />
      <View>
        <BottomSheetHeader showCloseButton onPress={nothing}>
          <TypographyLegacy.Headline alignment={FontAlignment.CENTER}>
            Te sugerimos estos productos
          </TypographyLegacy.Headline>
        </BottomSheetHeader>
        <BottomSheetHeader isDivider={false}>
          <TypographyLegacy.Headline>Regímenes fiscales</TypographyLegacy.Headline>
        </BottomSheetHeader>
      </View>
      <View style={styles.steps}>
        <NumeredStep number={1} title="Documento de identidad" subtitle="INE, pasaporte o licencia de conducir" />
        <NumeredStep number={2} title="La dirección de tu negocio" />
      </View>
    </ScrollView>
  );
}

/**
 * The type and the navigator below share one name, which TypeScript allows because types and
 * values live in separate namespaces. Undefined means that a page takes no parameters, so push
 * needs just the page name.
 */
type Pages = { ADDRESS: undefined; SHOP: undefined; ORDERS: undefined };
const Pages = createStackNavigator<Pages>();

/**
 * Builds a page component that knows its successor. Without an argument no button is rendered,
 * which makes that page the end of the path. The keyof type limits the successor to the declared
 * page names.
 */
const page = (next?: keyof Pages) =>
  function Page() {
    // The hook has to run inside the returned component, which is rendered under the navigator;
    // the outer factory runs at module load, where no navigation context exists.
    const navigation = useNavigation<StackNavigationProp<Pages>>();
    return (
      <View style={styles.page}>
        {next && <Button.Primary title="Continuar" onPress={() => navigation.push(next)} />}
      </View>
    );
  };
/**
 * The components are created once, at module level. Calling the factory during render would give a
 * new component type each time, and React would unmount and remount the page. The path runs
 * ADDRESS, SHOP, ORDERS.
 */
const Address = page('SHOP');
const Shop = page('ORDERS');
const Orders = page();

/** Three pages of a stack: each header gives way to the next as its page does. */
export function HeaderTransitions() {
  const { t } = useTranslation();
  // Makes the header options for one numbered page. The index counts from zero, so the two pages
  // of the flow pass 0 and 1 with steps at 2. ORDERS lies outside the numbered flow and takes the
  // blue header options without an index.
  const step = (index: number) =>
    stackHeader({
      index,
      steps: 2,
      onResetToStart: nothing,
      resetWithModal: true,
      modalTitle: t.register.modalTitle,
      modalDescription: t.register.modalDescription,
    });
  // The navigator needs a container above it, and this one belongs to the story, so pushes here
  // act on its own stack. The first Screen, ADDRESS, is where it starts, as no initial route is
  // named.
  return (
    <NavigationContainer>
      <Pages.Navigator>
        <Pages.Screen name="ADDRESS" component={Address} options={{ title: 'Tu dirección', ...step(0) }} />
        <Pages.Screen name="SHOP" component={Shop} options={{ title: 'Tu negocio', ...step(1) }} />
        <Pages.Screen
          name="ORDERS"
          component={Orders}
          options={{ title: 'Mis pedidos', ...stackHeader(BLUE_HEADER) }}
        />
      </Pages.Navigator>
    </NavigationContainer>
  );
}

/**
 * The page has an opaque background and fills the screen, with its content pushed to the bottom,
 * so the button sits at the lower edge.
 */
const styles = StyleSheet.create({
  list: { gap: gridUnits(2), paddingBottom: gridUnits(2) },
  steps: { paddingHorizontal: gridUnits(2), gap: gridUnits(2) },
  page: { flex: 1, justifyContent: 'flex-end', padding: gridUnits(2), backgroundColor: COLORS.SURFACE[100] },
});
