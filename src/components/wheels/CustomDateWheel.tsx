export interface CustomDateWheelProps {
  /** Begins and ends with an empty text. */
  items: string[];
  value: string;
  setValue: (item: string) => void;
}

export function CustomDateWheel(_: CustomDateWheelProps) {
  return null;
}
