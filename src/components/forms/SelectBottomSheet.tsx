export interface SelectBottomSheetProps<Item> {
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

export function SelectBottomSheet<Item>(_: SelectBottomSheetProps<Item>) {
  return null;
}
