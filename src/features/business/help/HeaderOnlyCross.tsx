/*
 * Shows the blue header with its way back switched off, leaving `onResetToStart` as the way out,
 * and sets the matching status bar on focus.
 */
import { HeaderStack } from '@/components/headers/HeaderStack';
import { BLUE_HEADER } from '@/components/headers/stackHeader';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';

export function HeaderOnlyCross({ onResetToStart, titleHeader }: { onResetToStart: () => void; titleHeader?: string }) {
  useStatusBarOnFocus(BLUE_HEADER.statusBarStyle, BLUE_HEADER.backgroundColor);
  return <HeaderStack {...BLUE_HEADER} title={titleHeader} canGoBack={false} onResetToStart={onResetToStart} />;
}
