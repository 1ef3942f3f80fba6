import type { ComponentProps, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SelectableListItem } from '@/components/lists/SelectableListItem';
import { Loader } from '@/components/loading/Loader';
import { Picture } from '@/components/pictures/Picture';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { BillerElement } from '@/domain/sales/billers';

/** What a choice screen asks. */
export const Question = ({ children }: { children: string }) => (
  <TypographyLegacy.H3 role="heading" style={styles.question}>
    {children}
  </TypographyLegacy.H3>
);

export const SelectableList = ({ isLoading = false, children }: { isLoading?: boolean; children?: ReactNode }) => (
  <View style={styles.list}>
    {isLoading ? [0, 1, 2].map((row) => <SelectableListItem.WithIconLoading key={row} />) : children}
  </View>
);

type BillerRowProps = { biller: BillerElement; isAwaited: boolean } & Pick<
  ComponentProps<typeof SelectableListItem>,
  'onPress' | 'fullWidth' | 'style'
>;

export const BillerRow = ({ biller, isAwaited, ...others }: BillerRowProps) => (
  <SelectableListItem
    {...others}
    title={biller.name}
    renderLeftAdornment={() =>
      isAwaited ? (
        <Loader style={styles.logo} />
      ) : (
        <Picture source={biller.logo} contentFit="contain" style={styles.logo} />
      )
    }
  />
);

interface BillerListProps {
  billers: BillerElement[];
  /** The biller that is being read. */
  awaitedId?: string;
  onSelectBiller: (biller: BillerElement) => void;
}

export const BillerList = ({ billers, awaitedId, onSelectBiller }: BillerListProps) => (
  <FlatList
    data={billers}
    keyExtractor={({ id }) => id}
    keyboardShouldPersistTaps="handled"
    removeClippedSubviews
    style={styles.found}
    renderItem={({ item, index }) => (
      <BillerRow
        fullWidth
        biller={item}
        isAwaited={item.id === awaitedId}
        onPress={() => onSelectBiller(item)}
        style={index === billers.length - 1 && [Elevations.level1, styles.last]}
      />
    )}
  />
);

const styles = StyleSheet.create({
  question: { marginTop: gridUnits(3), marginBottom: gridUnits(1), marginHorizontal: gridUnits(2) },
  list: { gap: gridUnits(1), paddingHorizontal: gridUnits(2), paddingTop: gridUnits(1), paddingBottom: gridUnits(3) },
  logo: { width: gridUnits(5), height: gridUnits(5), justifyContent: 'center' },
  found: { flexGrow: 0 },
  last: { marginBottom: gridUnits(2) },
});
