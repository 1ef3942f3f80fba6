/*
 * Shows the list rows of the app: selectable ones with an icon, an image or a loading placeholder,
 * rows with a picture or a fallback text, and rows with radio buttons. Rows that touch each other
 * are grouped in a View, so the gap of the scrolling list separates groups and not the rows within
 * them. Only the radio rows hold state; the other presses do nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { chevronRightPrimaryPNG, emptySearchPNG } from '@/assets/illustrations/illustrations';
import { ListItem } from '@/components/lists/ListItem';
import { ListItemRadios } from '@/components/lists/ListItemRadios';
import { SelectableListItem, SelectableListItemWithImageIcon } from '@/components/lists/SelectableListItem';
import { SelectableListItemImage } from '@/components/lists/SelectableListItemImage';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';

/**
 * Stands in wherever a row should be pressable. Some rows leave onPress out on purpose for
 * comparison, such as the gas row and the one with the price.
 */
const nothing = () => {};
/**
 * Passed as a function, not as an element, so the row decides when to call it and where to place
 * the icon. Defined outside the components, it keeps the same identity between renders.
 */
const pin = () => <TablerIcon name="map-pin" color={COLORS.SURFACE[500]} />;

/**
 * Loading placeholders come in the same two forms as the real rows, inset and full width, and
 * stand beside them so that sizes can be compared. The second address is deliberately long and has
 * no caption, which shows how a title behaves when it does not fit on one line.
 */
export function SelectableListItems() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <SelectableListItem.WithIcon title="En efectivo" iconName="coin" onPress={nothing} />
      <SelectableListItem.WithIcon title="Con tarjeta" iconName="credit-card" invertColors onPress={nothing} />
      <SelectableListItemWithImageIcon title="Agua" imageAddress={emptySearchPNG} onPress={nothing} />
      <SelectableListItem.WithIconLoading />
      <View>
        <SelectableListItem
          fullWidth
          title="Avenida Constitución 1204"
          caption="Centro, Monterrey, Nuevo León"
          renderLeftAdornment={pin}
          onPress={nothing}
        />
        <SelectableListItem
          fullWidth
          title="Boulevard Gustavo Díaz Ordaz kilómetro 333, local 14, Unidad San Pedro"
          renderLeftAdornment={pin}
          onPress={nothing}
        />
        <SelectableListItem.WithIconLoading fullWidth />
      </View>
    </ScrollView>
  );
}

export function ListItems() {
  // Holding one name for the group, not a flag for each row, means that choosing Luis deselects
  // Ana in the same update and two rows can never be selected at once. The name is also the React
  // key, so names must differ. The dots have their own handler, which leaves the choice alone.
  const [chosen, setChosen] = useState('Ana');
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <View>
        <SelectableListItemImage
          title="Agua y Drenaje"
          description="Servicio"
          onPress={nothing}
          iconName="chevron-down"
        />
        <SelectableListItemImage title="Gas" defaultImage={emptySearchPNG} iconImage={chevronRightPrimaryPNG} />
      </View>
      <View>
        <ListItem
          textContent={<TypographyLegacy>Recarga con internet y redes sociales por 30 días</TypographyLegacy>}
          imageFallbackText="recarga"
          onPress={nothing}
        />
        <ListItem textContent={<TypographyLegacy>$ 50.00</TypographyLegacy>} imageFallbackText="a" />
      </View>
      <View>
        {['Ana', 'Luis'].map((name) => (
          <ListItemRadios
            key={name}
            selected={name === chosen}
            textContent={
              <View>
                <TypographyLegacy>{name}</TypographyLegacy>
                <TypographyLegacy.Caption>81 5000 1234</TypographyLegacy.Caption>
              </View>
            }
            onPress={() => setChosen(name)}
            onPressDots={nothing}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The gap applies between the direct children of the scrolling list, so a row moved out of its
 * View also gains space around it.
 */
const styles = StyleSheet.create({ list: { padding: gridUnits(2), gap: gridUnits(2) } });
