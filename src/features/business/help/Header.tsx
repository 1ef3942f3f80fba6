import type { StackHeaderProps } from '@react-navigation/stack';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { COLORS } from '@/components/tokens/colors';
import { FontColor } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import { HeaderBar } from '../HeaderBar';

interface HeaderProps {
  onGoBack: () => void;
  title?: string;
  backgroundColor: string;
  /** A `FontColor`. */
  titleColor: number;
  buttonColor?: string;
}

export function Header({ onGoBack, buttonColor = COLORS.SURFACE[800], ...bar }: HeaderProps) {
  const { t } = useTranslation();
  return (
    <HeaderBar
      {...bar}
      left={<HeaderButton icon="arrow-narrow-left" label={t.common.return} color={buttonColor} onPress={onGoBack} />}
    />
  );
}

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
