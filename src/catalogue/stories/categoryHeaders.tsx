/*
 * Renders one animated header for each category value, plus a fixed TOP_UP one, so their looks
 * with and without an icon can be compared. A single boolean feeds the enumerated headers, and
 * going back on any header or pressing the button flips it. The last header passes hideIcon as a
 * constant, so toggling never changes it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CategoryHeaderAnimated } from '@/components/categoryHeader/CategoryHeaderAnimated';
import { gridUnits } from '@/components/tokens/gridUnits';
import { BillerCategoryType } from '@/domain/sales/vocabulary';

export function CategoryHeaders() {
  const [hideIcon, setHideIcon] = useState(false);
  const toggle = () => setHideIcon(!hideIcon);
  return (
    <View style={styles.list}>
      {Object.values(BillerCategoryType).map((category) => (
        <CategoryHeaderAnimated key={category} {...{ category, hideIcon }} onGoBack={toggle} />
      ))}
      <CategoryHeaderAnimated category="TOP_UP" hideIcon onGoBack={toggle} />
      <Button.Secondary title="Cambiar" onPress={toggle} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: gridUnits(2) } });
