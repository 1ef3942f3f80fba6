import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';

/** Matches the blue header above every screen of the catalogue. */
export const useLightStatusBar = () => useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);
