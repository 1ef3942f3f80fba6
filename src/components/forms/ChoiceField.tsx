import { Pressable, type PressableProps } from 'react-native';

interface ChoiceFieldProps extends PressableProps {
  /** What a screen reader calls the field. */
  label?: string;
  /** What is chosen, or what stands in its place. */
  text: string;
}

/** A field that is not typed in: a touch opens what there is to choose from. */
export const ChoiceField = ({ label, text, ...others }: ChoiceFieldProps) => (
  <Pressable role="combobox" aria-label={label ?? text} aria-valuetext={text} {...others} />
);
