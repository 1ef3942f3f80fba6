import { BottomBar } from './BottomBar';
import { FieldWithStates, type TextFieldProps } from './TextFieldStandard';

interface TextFieldEmailProps extends Omit<TextFieldProps, 'isSuccess'> {
  /** Draws a second underline, always coloured. */
  bottomBarEnabled?: boolean;
  bottomBarColor?: string;
  disabledBottomBar?: boolean;
}

export const TextFieldEmail = ({
  bottomBarEnabled = false,
  bottomBarColor,
  disabledBottomBar,
  ...others
}: TextFieldEmailProps) => (
  <FieldWithStates {...others} isBarDisabled={disabledBottomBar}>
    {bottomBarEnabled && <BottomBar backgroundColor={bottomBarColor} hasFocus disabled />}
  </FieldWithStates>
);
