export interface HeaderDatePickerProps {
  title: string;
  previousAction: () => void;
  nextAction: () => void;
  previousAccesibilityLabel: string;
  nextAccesibilityLabel: string;
}

export function HeaderDatePicker(_: HeaderDatePickerProps) {
  return null;
}
