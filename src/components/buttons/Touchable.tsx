import { TouchableOpacity, type AccessibilityRole, type Role, type TouchableOpacityProps } from 'react-native';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'role' | 'accessibilityRole'> {
  role?: Role & AccessibilityRole;
}

/** Fades under the finger. A phone's `TouchableOpacity` drops `role` and knows only the older property. */
export const Touchable = ({ role = 'button', ...others }: TouchableProps) => (
  <TouchableOpacity {...others} accessibilityRole={role} />
);
