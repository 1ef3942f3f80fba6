/*
 * Lays out pictures with names as a grid of pressable tiles within a titled card. CategoriesGrid
 * adapts the service's items to the tile shape, ElementsGrid splits the width into columns, and
 * GridItemCard draws one tile. The grid and the tiles take the column count from the same
 * function, so a picture's size and its column's width change together.
 */
import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';
import { card3DPng } from '@/assets/illustrations/illustrations';
import { HybridPressable } from '@/components/buttons/HybridPressable';
import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, FontSize, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { names } from '@/domain/names';
import type { ServicePaymentItem } from '@/domain/services/account';

export const GridItemType = names('DEFAULT', 'BIG_WITH_ELEVATION');
/**
 * Shares its name with the object above and is drawn from its keys, so a name added there is
 * accepted here at once.
 */
export type GridItemType = keyof typeof GridItemType;

export const gridItemTypeIsDefault = (type: GridItemType) => type === GridItemType.DEFAULT;

/**
 * Windows up to and including 320 wide get three columns, and from 321 on four. The window is
 * measured at each call, so a caller sees a new width only when it renders again.
 */
export const getNumberOfColumns = () => (Dimensions.get('window').width <= 320 ? 3 : 4);

interface Tile {
  name: string;
  /**
   * An empty string counts as absent, and the tile then falls back to the card picture.
   */
  imageUrl?: string;
}

interface GridItemCardProps {
  item: Tile;
  onPress: () => void;
  gridItemType?: GridItemType;
}

export function GridItemCard({ item, onPress, gridItemType = GridItemType.DEFAULT }: GridItemCardProps) {
  // Half of what exceeds 240 gives 60 at a width of 360. That term grows by half of each added
  // unit, the column's share by only a quarter with four columns, so on wider windows the column
  // sets the limit.
  const { width } = useWindowDimensions();
  // On a wide phone the picture would outgrow its column.
  const side = Math.min((width - 240) / 2, (width - gridUnits(4)) / getNumberOfColumns() - gridUnits(1));
  // The other type adds elevation and vertical padding; the picture keeps its size.
  const isPlain = gridItemTypeIsDefault(gridItemType);
  return (
    <HybridPressable focusColor={COLORS.SURFACE[100]} onPress={onPress} style={!isPlain && Elevations.level1}>
      <View style={[styles.tile, !isPlain && styles.roomy]}>
        <Picture
          source={item.imageUrl || card3DPng}
          contentFit="contain"
          style={[styles.picture, { width: side, height: side }]}
        />
        <TypographyLegacy.CaptionSmall color={FontColor.SURFACE900} alignment={FontAlignment.CENTER}>
          {item.name}
        </TypographyLegacy.CaptionSmall>
      </View>
    </HybridPressable>
  );
}

interface ElementsGridProps<Item> {
  title: string;
  items: Item[];
  onPress: (item: Item) => void;
}

export function ElementsGrid<Item extends Tile & { id: string }>({ title, items, onPress }: ElementsGridProps<Item>) {
  // Gives 25% for four columns and a third for three, which fills the row completely. A gap
  // between columns would push the last tile onto the next row, so the styles set only a row gap.
  const width = `${100 / getNumberOfColumns()}%` as const;
  return (
    <Card>
      <TypographyLegacy role="heading" size={FontSize.BASELG} color={FontColor.SURFACE900}>
        {title}
      </TypographyLegacy>
      {/* Row by row, so that rows stay level under names of several lines. */}
      <View style={styles.grid}>
        {items.map((item) => (
          <View key={item.id} style={{ width }}>
            <GridItemCard item={item} onPress={() => onPress(item)} />
          </View>
        ))}
      </View>
    </Card>
  );
}

interface CategoriesGridProps {
  title: string;
  items: ServicePaymentItem[];
  onItemPress: (item: ServicePaymentItem) => void;
}

/**
 * Tiles read imageUrl, whereas the items carry image, so each is copied with the extra field. The
 * press handler gets that copy: compare it by id, not by identity with the item passed in.
 */
export const CategoriesGrid = ({ title, items, onItemPress }: CategoriesGridProps) => (
  <ElementsGrid title={title} items={items.map((item) => ({ ...item, imageUrl: item.image }))} onPress={onItemPress} />
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: gridUnits(2), paddingVertical: gridUnits(2) },
  tile: { alignItems: 'center', gap: gridUnits(1) },
  roomy: { paddingVertical: gridUnits(2) },
  picture: { borderRadius: gridUnits(1) },
});
