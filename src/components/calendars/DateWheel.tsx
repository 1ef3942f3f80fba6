export interface DateWheelProps {
  /** Begins and ends with an empty text. */
  items: string[];
  initialValue: string;
  setValue: (item: string) => void;
}

export function DateWheel(_: DateWheelProps) {
  return null;
}
