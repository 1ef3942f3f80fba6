/*
 * Draws a heading and one row per way of adding money, and reports the route of the pressed row.
 * It does not navigate itself, so the parent stays in charge of where each route leads.
 */
import { StyleSheet, View } from 'react-native';
import { chevronRightPrimaryPNG } from '@/assets/illustrations/illustrations';
import { SelectableListItemImage } from '@/components/lists/SelectableListItemImage';
import type { PictureProps } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useTranslation } from '@/texts/TranslationProvider';

interface PaymentMethodListProps {
  /**
   * Names double as list keys and must therefore differ from one another. The rows keep the order
   * of the array.
   */
  items: { name: string; image: PictureProps['source']; route: Route }[];
  /**
   * Gets the route of the item as it was passed in, with no check of whether it can be opened.
   */
  onItemPress: (route: Route) => void;
}

export function PaymentMethodList({ items, onItemPress }: PaymentMethodListProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <TypographyLegacy.H4 role="heading" style={styles.title}>
        {t.serviceAndChargesCommon.choseAddFoundsMethod}
      </TypographyLegacy.H4>
      {items.map(({ name, image, route }) => (
        <SelectableListItemImage
          key={name}
          title={name}
          defaultImage={image}
          iconImage={chevronRightPrimaryPNG}
          onPress={() => onItemPress(route)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: gridUnits(2) }, title: { marginVertical: gridUnits(1) } });
