import type { StackNavigationOptions } from '@react-navigation/stack';
import { StatusBarStyle } from '../statusBar/StatusBarProvider';
import { COLORS } from '../tokens/colors';
import { FontColor } from '../typography/TypographyLegacy';
import { HeaderStackAnimated, type HeaderStackAnimatedProps } from './HeaderStackAnimated';

/** The two colourings of the stacks' headers. */
export const WHITE_HEADER = {
  backgroundColor: COLORS.SURFACE[100],
  iconColor: COLORS.SURFACE[700],
  textColor: FontColor.DARK,
  statusBarStyle: StatusBarStyle.DARK_CONTENT,
  shadow: true,
};
export const BLUE_HEADER = {
  backgroundColor: COLORS.PRIMARY[500],
  iconColor: COLORS.SURFACE[100],
  textColor: FontColor.WHITE,
  statusBarStyle: StatusBarStyle.LIGHT_CONTENT,
};

/**
 * Options of a stack, or of one of its screens, that carries the animated header. Its title, its back arrow and the
 * transition are the stack's own; the given properties replace them.
 */
export const stackHeader = (props?: Partial<HeaderStackAnimatedProps>): StackNavigationOptions => ({
  // Above the cards, so that one header fades into the next.
  headerMode: 'float',
  // Browsers change screens without a transition unless one is asked for.
  animation: 'default',
  header: ({ progress, options, navigation, back }) => (
    <HeaderStackAnimated
      current={progress.current}
      next={progress.next ?? 0}
      title={options.title}
      canGoBack={Boolean(back)}
      onGoBack={navigation.goBack}
      {...props}
    />
  ),
});
