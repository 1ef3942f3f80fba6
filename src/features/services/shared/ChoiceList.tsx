/*
 * Turns the state of a read into a full screen: a loader, a failure with a retry, an empty notice
 * or a scrolling list under a title. The caller supplies the state and draws each item; nothing is
 * fetched here.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import EmptyResult from '@/components/loading/EmptyResult';
import { Loader } from '@/components/loading/Loader';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { RootFlowName } from '@/navigation/routes';

export interface ChoiceListProps<Item> {
  title: string;
  data?: Item[];
  isLoading?: boolean;
  error?: unknown;
  /**
   * Its result is ignored, so a function that returns a promise fits too.
   */
  onRetry: () => unknown;
  renderItem: (item: Item) => ReactElement;
}

/** A screen that offers what was read: loading, failed, empty or filled. */
export function ChoiceList<Item>({ title, data, isLoading, error, onRetry, renderItem }: ChoiceListProps<Item>) {
  // Tested first, so a read marked as loading hides earlier data and errors.
  if (isLoading) return <Loader />;
  // An error does not take away items that are already there: with data the list stays.
  if (error && !data) return <ReadFailure error={error} screen={RootFlowName.SERVICE_AND_CHARGES} onRetry={onRetry} />;
  // Covers an empty list as well as data that is absent without an error.
  if (!data?.length) return <EmptyResult containerStyle={styles.page} />;
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <FlatList
        data={data}
        renderItem={({ item }) => renderItem(item)}
        ListHeaderComponent={
          <TypographyLegacy.H4 role="heading" style={styles.title}>
            {title}
          </TypographyLegacy.H4>
        }
        contentContainerStyle={styles.page}
      />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({ page: { padding: gridUnits(2) }, title: { marginVertical: gridUnits(1) } });
