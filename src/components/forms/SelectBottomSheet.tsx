import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, StyleSheet, View, type ScrollView } from 'react-native';
import { capitalizeAllFirstLetters } from '@/domain/text';
import { SnappingScrollView } from '@/platform/snapping';
import { useBottomSheetComponent, useClock } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { PickerActions } from '../wheels/PickerActions';

const ROW_HEIGHT = gridUnits(5);
/** Milliseconds until the sheet has opened far enough to show a scroll. */
const OPENING = 200;

interface SelectBottomSheetProps<Item> {
  /** Default: "Seleccionar". */
  label?: string;
  visible?: boolean;
  items: Item[];
  /** On confirmation; without an item when none is chosen. */
  onSelect: (item?: Item) => void;
  /** Asks the owner to clear `visible`. */
  onClose: () => void;
  /** The property of a record that is shown. Records with equal contents then count as the same item. */
  labelProp?: keyof Item;
}

/** One entry of a short list. The choice is kept while the sheet is closed, and told only when it is confirmed. */
export function SelectBottomSheet<Item>({
  label,
  visible = false,
  items,
  onSelect,
  onClose,
  labelProp,
}: SelectBottomSheetProps<Item>) {
  const { t } = useTranslation();
  const { clock } = useClock();
  const { BottomSheet } = useBottomSheetComponent();
  const [chosen, setChosen, freshChoice] = useFreshState<Item | undefined>(undefined);
  const list = useRef<ScrollView>(null);

  const isChosen = (item: Item) =>
    chosen !== undefined && (labelProp ? JSON.stringify(item) === JSON.stringify(chosen) : item === chosen);

  const scrollToChoice = useEffectEvent(() => {
    const index = items.findIndex(isChosen);
    if (index >= 0) list.current?.scrollTo({ y: index * ROW_HEIGHT });
  });
  useEffect(() => {
    if (!visible) return;
    let isOpen = true;
    void clock.sleep(OPENING).then(() => isOpen && scrollToChoice());
    return () => {
      isOpen = false;
    };
  }, [visible, clock]);

  return (
    <BottomSheet
      isVisible={visible}
      onClose={onClose}
      height={480}
      disabledGesture
      showCloseButton={false}
      showLabel
      labelContainerHeight={55}
      label={<TypographyLegacy.H4 role="heading">{label ?? t.selectBottomSheet.select}</TypographyLegacy.H4>}
      content={
        <View>
          <SnappingScrollView
            role="radiogroup"
            ref={list}
            interval={ROW_HEIGHT}
            nestedScrollEnabled
            style={styles.list}
          >
            {items.map((item, index) => (
              <Pressable
                key={index}
                role="radio"
                aria-checked={isChosen(item)}
                onPress={() => setChosen(isChosen(item) ? undefined : item)}
                style={styles.row}
              >
                <TypographyLegacy.Paragraph
                  alignment={FontAlignment.CENTER}
                  weight={isChosen(item) ? FontWeight.SEMI_BOLD : FontWeight.REGULAR}
                  color={isChosen(item) ? FontColor.DARK : FontColor.MEDIUM}
                >
                  {capitalizeAllFirstLetters(String(labelProp ? item[labelProp] : item))}
                </TypographyLegacy.Paragraph>
              </Pressable>
            ))}
          </SnappingScrollView>
          <PickerActions
            title={t.common.confirm}
            onConfirm={() => {
              onSelect(freshChoice());
              onClose();
            }}
            onClose={onClose}
            style={styles.actions}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
  actions: { borderTopWidth: 1, borderTopColor: COLORS.SURFACE[300] },
});
