/*
 * A modal search page: a search field in a header strip, with the owner's results below it. Typing
 * goes up through `setQuery` and comes back as `query`, so nothing is stored here but the ref to
 * the field.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { PageWindow } from '@/components/modals/ScreenWindow';
import { SearchInHeader, type SearchInHeaderProps } from '@/components/search/SearchInHeader';
import { COLORS } from '@/components/tokens/colors';
import { useHeaderHeight, useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * `value`, `onChangeText` and `ref` are left out because the component sets them itself; the
 * remaining props pass through to the field.
 */
interface FullHeightSearchProps extends Omit<SearchInHeaderProps, 'value' | 'onChangeText' | 'ref'> {
  visible: boolean;
  query: string;
  setQuery: (query: string) => void;
  /**
   * Serves both the window's own request to close and the button at the left of the field. The
   * owner must set `visible` to false.
   */
  onRequestClose: () => void;
  /** The results. */
  children?: ReactNode;
}

/** A search over the whole screen. Its owner holds the query and finds the results. */
export function FullHeightSearch({
  visible,
  query,
  setQuery,
  onRequestClose,
  children,
  ...input
}: FullHeightSearchProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  // A height of 0 falls back to the top inset: 56 gives an offset of -56, while 0 with an inset of
  // 24 gives -24.
  const headerHeight = useHeaderHeight();
  // Focused from `onShow`, when the window is up and the field is mounted.
  const field = useRef<TextInput>(null);
  return (
    <PageWindow
      visible={visible}
      animationType="fade"
      aria-label={t.common.search}
      onShow={() => field.current?.focus()}
      onRequestClose={onRequestClose}
    >
      <SafeAreaScreen backgroundColor={COLORS.SURFACE[200]} withoutBottomOffset={false}>
        {/* The modal covers the header, which the keyboard's offset would count. */}
        <ViewAvoidingKeyboard additionalOffset={-(headerHeight || top)}>
          <View style={[styles.strip, { paddingTop: top }]}>
            <SearchInHeader
              {...input}
              ref={field}
              value={query}
              onChangeText={setQuery}
              onPressLeftEndorsement={onRequestClose}
            />
          </View>
          {visible && children}
        </ViewAvoidingKeyboard>
      </SafeAreaScreen>
    </PageWindow>
  );
}

const styles = StyleSheet.create({
  strip: { backgroundColor: COLORS.SURFACE[100], borderBottomWidth: 1, borderBottomColor: COLORS.SURFACE[300] },
});
