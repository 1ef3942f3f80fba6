import type { StackNavigationOptions } from '@react-navigation/stack';
import { useWindowDimensions } from 'react-native';
import { names } from '@/domain/names';
import { COLORS } from '../tokens/colors';
import { FontColor, FontSize, TypographyLegacy } from '../typography/TypographyLegacy';
import { BaseHeader, type BaseHeaderProps } from './BaseHeader';
import { HeaderLogo } from './HeaderLogo';

export const HeaderType = names(
  'HOME',
  'SEARCH',
  'PRODUCT',
  'CHARGE',
  'REGISTER_BUSINESS_FLOW',
  'PRODUCT_NO_BACK_BUTTON',
  'SERVICE_AND_CHARGES',
  'CAN_GO_BACK',
);
export type HeaderType = keyof typeof HeaderType;

interface Look extends Pick<BaseHeaderProps, 'leftIcon' | 'backgroundColor' | 'iconColor'> {
  content?: 'logo' | 'whiteTitle' | 'darkTitle';
}

const blue: Look = {
  leftIcon: 'arrow-narrow-left',
  backgroundColor: COLORS.PRIMARY[500],
  iconColor: COLORS.SURFACE[100],
  content: 'whiteTitle',
};

const looks: Record<HeaderType, Look> = {
  HOME: { ...blue, leftIcon: '', content: 'logo' },
  SEARCH: { ...blue, backgroundColor: COLORS.SURFACE[100], iconColor: COLORS.SURFACE[700], content: 'darkTitle' },
  PRODUCT: blue,
  CHARGE: { ...blue, content: 'logo' },
  REGISTER_BUSINESS_FLOW: blue,
  PRODUCT_NO_BACK_BUTTON: { ...blue, leftIcon: '', iconColor: COLORS.PRIMARY[500] },
  SERVICE_AND_CHARGES: { ...blue, leftIcon: 'brand-whatsapp', content: 'logo' },
  CAN_GO_BACK: blue,
};

/** Points. A title has half the screen, which on a narrower one would cut the usual letters. */
const ROOMY_WIDTH = 360;

export interface MarketplaceHeaderProps extends Omit<BaseHeaderProps, keyof Look | 'children'> {
  type?: HeaderType;
  title?: string;
}

export function MarketplaceHeader({ type, title, ...others }: MarketplaceHeaderProps) {
  const { width } = useWindowDimensions();
  const { content, ...look }: Look = (type && looks[type]) ?? {};
  return (
    <BaseHeader {...look} {...others}>
      {content === 'logo' && <HeaderLogo width={112} height={32} />}
      {content && content !== 'logo' && !!title && (
        <TypographyLegacy.Headline
          role="heading"
          numberOfLines={1}
          size={width < ROOMY_WIDTH ? FontSize.SM : FontSize.BASE}
          color={content === 'whiteTitle' ? FontColor.WHITE : FontColor.DARK}
          style={{ maxWidth: width / 2 }}
        >
          {title}
        </TypographyLegacy.Headline>
      )}
    </BaseHeader>
  );
}

/** Options of a route that carries this header. Unless told otherwise it is of kind PRODUCT, and its arrow goes back. */
export const marketplaceHeader = (props?: MarketplaceHeaderProps): StackNavigationOptions => ({
  headerShown: true,
  headerMode: 'screen',
  header: ({ navigation }) => <MarketplaceHeader type="PRODUCT" onPressAction={navigation.goBack} {...props} />,
});
