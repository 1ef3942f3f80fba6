import { TouchableOpacity, type AccessibilityRole, type Role, type TouchableOpacityProps } from 'react-native';
import { useLeaving } from '@/state/hooks/useLeaving';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'role' | 'accessibilityRole'> {
  role?: Role & AccessibilityRole;
}

/** Fades under the finger. A phone's `TouchableOpacity` drops `role` and knows only the older property. */
export function Touchable({ role = 'button', onPress, ...others }: TouchableProps) {
  const { inFront } = useLeaving();
  return <TouchableOpacity {...others} accessibilityRole={role} onPress={onPress && inFront(onPress)} />;
}
