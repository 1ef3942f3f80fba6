import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/layout/Card';
import { Grid } from '@/components/layout/Grid';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Category } from '@/domain/marketplace/Category';
import { CategoryCard } from './CategoryCard';

interface GridCardProps {
  title: string;
  items: Category[];
  /** Below the grid: why it is empty. */
  children?: ReactNode;
}

export const GridCard = ({ title, items, children }: GridCardProps) => (
  <Card style={styles.card}>
    <TypographyLegacy.H4 role="heading">{title}</TypographyLegacy.H4>
    <Grid
      items={items}
      columns={4}
      keyExtractor={({ categoryId }) => categoryId}
      renderItem={(category) => <CategoryCard category={category} />}
      styleElementContainer={styles.cell}
    />
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { marginTop: gridUnits(3), marginHorizontal: gridUnits(2), borderBottomWidth: 0 },
  cell: { height: 134, marginBottom: gridUnits(1) },
});
