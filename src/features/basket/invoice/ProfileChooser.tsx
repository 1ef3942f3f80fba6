/*
 * Shows a sheet with a list to choose from: the rows if there are any, otherwise a failure with a
 * retry, otherwise a loader. Rows come first, so a later read that fails does not hide a list
 * already held. A choice is reported and then closes the sheet, so the parent opens it through the
 * ref but need not close it.
 */
import type { RefObject } from 'react';
import { ScrollView } from 'react-native';
import { ChoiceRows, type ChoiceRow } from '@/components/forms/ChoiceRows';
import { BottomSheetHeader } from '@/components/headers/BottomSheetHeader';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { LoaderBottomSheet } from '@/components/sheets/LoaderBottomSheet';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useExternalBottomSheet } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';

interface ProfileChooserProps {
  sheet: RefObject<ExternalBottomSheetHandle | null>;
  title: string;
  /** None until their list has been read. */
  rows?: ChoiceRow[];
  /**
   * Left out for rows that need no fetching; missing rows without it show the loader.
   */
  read?: { error: unknown; refetch: () => unknown };
  /** Points. */
  height?: number;
  onChoose: (value: string) => void;
}

/**
 * An empty array counts as rows and gives an empty list, not the loader.
 */
export function ProfileChooser({ sheet, title, rows, read, height, onChoose }: ProfileChooserProps) {
  const { ExternalBottomSheet } = useExternalBottomSheet();
  const choose = (value: string) => {
    onChoose(value);
    sheet.current?.forceClose();
  };
  return (
    <ExternalBottomSheet
      refBottomSheet={sheet}
      height={height}
      content={
        <>
          <BottomSheetHeader>
            <TypographyLegacy.Headline role="heading" alignment={FontAlignment.CENTER}>
              {title}
            </TypographyLegacy.Headline>
          </BottomSheetHeader>
          {rows ? (
            <ScrollView>
              <ChoiceRows rows={rows} onChoose={choose} />
            </ScrollView>
          ) : read?.error ? (
            <ReadFailure silent error={read.error} onRetry={read.refetch} />
          ) : (
            <LoaderBottomSheet />
          )}
        </>
      }
    />
  );
}
