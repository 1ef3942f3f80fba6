import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';
import { PlatformStatusBar } from '@/platform/statusBar';
import { COLORS } from '../tokens/colors';

export const StatusBarStyle = {
  DEFAULT: 'default',
  LIGHT_CONTENT: 'light-content',
  DARK_CONTENT: 'dark-content',
} as const;
export type StatusBarStyle = (typeof StatusBarStyle)[keyof typeof StatusBarStyle];

interface StatusBarState {
  style: StatusBarStyle;
  color: string;
}

interface StatusBarUpdater {
  setStyle: (style: StatusBarStyle) => void;
  setColor: (color: string) => void;
}

export const StatusBarContext = createContext<StatusBarState | undefined>(undefined);
export const StatusBarUpdaterContext = createContext<StatusBarUpdater | undefined>(undefined);

/** Holds the look of the phone's status bar. The last screen that sets it wins; nothing sets it back. */
export function StatusBarProvider({ children }: { children: ReactNode }) {
  const [style, setStyle] = useState<StatusBarStyle>(StatusBarStyle.LIGHT_CONTENT);
  const [color, setColor] = useState<string>(COLORS.PRIMARY[500]);
  const state = useMemo(() => ({ style, color }), [style, color]);
  const [updater] = useState({ setStyle, setColor });

  return (
    <StatusBarContext value={state}>
      <StatusBarUpdaterContext value={updater}>
        <PlatformStatusBar style={style} color={color} />
        {children}
      </StatusBarUpdaterContext>
    </StatusBarContext>
  );
}

export function useStatusBarContext() {
  const state = useContext(StatusBarContext);
  const updater = useContext(StatusBarUpdaterContext);
  if (!state || !updater) throw new Error('useStatusBarContext must be used within a StatusBarContext');
  return { state, ...updater };
}
