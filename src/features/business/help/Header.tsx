/*
 * Fits `HeaderStack` to the colour names used here, with a light status bar, and builds from it a
 * blue header for a stack navigator.
 */
import type { StackHeaderProps } from '@react-navigation/stack';
import { HeaderStack } from '@/components/headers/HeaderStack';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { COLORS } from '@/components/tokens/colors';
import { FontColor } from '@/components/typography/TypographyLegacy';

interface HeaderProps {
  onGoBack: () => void;
  title?: string;
  backgroundColor: string;
  /** A `FontColor`. */
  titleColor: number;
  buttonColor?: string;
}

/**
 * Only the two colours are renamed; the rest passes through as `bar`. The status bar style is
 * fixed and cannot be set by the caller.
 */
export const Header = ({ titleColor, buttonColor, ...bar }: HeaderProps) => (
  <HeaderStack {...bar} textColor={titleColor} iconColor={buttonColor} statusBarStyle={StatusBarStyle.LIGHT_CONTENT} />
);

/** The header of a stack, with the title of its screen. */
export const blueHeader = ({ navigation, options }: StackHeaderProps) => (
  <Header
    title={options.title}
    onGoBack={() => navigation.goBack()}
    backgroundColor={COLORS.PRIMARY[500]}
    titleColor={FontColor.WHITE}
    buttonColor={COLORS.SURFACE[200]}
  />
);
