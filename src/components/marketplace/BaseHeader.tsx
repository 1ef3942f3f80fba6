import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { arrowLeftPNG } from '@/assets/illustrations/illustrations';
import { magnifierPNG, whatsappLogoPNG } from '@/assets/marketplace/pictures';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation, useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { gridUnits } from '../tokens/gridUnits';
import { BasketAction, HeaderAction, TerminalAction, useHeader } from './HeaderActions';
import { Picture } from '../pictures/Picture';

const leftPictures = { 'arrow-narrow-left': arrowLeftPNG, 'brand-whatsapp': whatsappLogoPNG };

/** Points, below the phone's status bar. */
export const BASE_HEADER_HEIGHT = gridUnits(6);

const LEFT_WIDTH = gridUnits(6);

export interface BaseHeaderProps {
  leftIcon?: keyof typeof leftPictures | '';
  /** Of the left button and of the right picture. */
  onPressAction?: () => unknown;
  children?: ReactNode;
  backgroundColor?: string;
  /** Of the terminal action alone: the pictures keep their own colours. */
  iconColor?: string;
  searchEnabled?: boolean;
  basketEnabled?: boolean;
  terminalEnabled?: boolean;
  rightIcon?: ImageProps['source'];
  /** What a screen reader calls the right picture; "Cerrar" unless given. */
  rightIconLabel?: string;
  colorStatusBar?: string;
  /** BASKET_CHECKOUT makes the search action open the basket's own search. */
  currentNavigation?: RootFlowName;
  /** In place of the product search. */
  onSearchButtonPress?: () => void;
  containerIcon?: ImageProps['style'];
  touchableContainerIcon?: StyleProp<ViewStyle>;
  styleContainer?: StyleProp<ViewStyle>;
  styleActionsContainer?: StyleProp<ViewStyle>;
  styleContentContainerChildren?: StyleProp<ViewStyle>;
  styleSearch?: ImageProps['style'];
}

export function BaseHeader({
  leftIcon,
  onPressAction,
  children,
  backgroundColor,
  iconColor,
  searchEnabled = true,
  basketEnabled = true,
  terminalEnabled,
  rightIcon,
  rightIconLabel,
  colorStatusBar,
  currentNavigation,
  onSearchButtonPress,
  ...style
}: BaseHeaderProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const { isEnabled } = useHeader(colorStatusBar);
  const { pushToProductSearchMain } = useNavigation(RootFlowName.MARKETPLACE).currentFlow;
  const { pushToProductSearchBasket } = useNavigation(RootFlowName.BASKET_CHECKOUT).currentFlow;
  const searchProducts =
    currentNavigation === RootFlowName.BASKET_CHECKOUT ? pushToProductSearchBasket : pushToProductSearchMain;

  const actions = [searchEnabled, basketEnabled, terminalEnabled, rightIcon].filter(Boolean).length;
  const actionsWidth = gridUnits(1 + 5 * actions);
  // Both sides begin alike, so the content is centred unless it needs the room that one of them can spare.
  const side = [styles.side, { flexBasis: Math.max(LEFT_WIDTH, actionsWidth) }];

  return (
    <View style={[styles.bar, { height: top + BASE_HEADER_HEIGHT, backgroundColor }, style.styleContainer]}>
      <View style={[side, { minWidth: LEFT_WIDTH }]}>
        {!!leftIcon && (
          <HeaderAction
            label={leftIcon === 'brand-whatsapp' ? t.headerSearch.chat : t.common.return}
            onPress={onPressAction}
            style={[styles.left, style.touchableContainerIcon]}
          >
            <Picture source={leftPictures[leftIcon]} style={[styles.picture, style.containerIcon]} />
          </HeaderAction>
        )}
      </View>
      <View style={[styles.content, style.styleContentContainerChildren]}>{children}</View>
      <View style={[side, styles.actions, { minWidth: actionsWidth }, style.styleActionsContainer]}>
        {searchEnabled && (
          <HeaderAction label={t.common.search} disabled={!isEnabled} onPress={onSearchButtonPress ?? searchProducts}>
            <Picture source={magnifierPNG} style={[styles.picture, style.styleSearch]} />
          </HeaderAction>
        )}
        {basketEnabled && <BasketAction disabled={!isEnabled} />}
        {terminalEnabled && (
          <TerminalAction disabled={!isEnabled} color={iconColor} backgroundColor={backgroundColor} />
        )}
        {!!rightIcon && (
          <HeaderAction label={rightIconLabel ?? t.common.close} onPress={onPressAction}>
            <Picture source={rightIcon} contentFit="contain" style={styles.rightPicture} />
          </HeaderAction>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end' },
  /** All gives way before the content does: a title that lacks a tenth of a point loses its last letters. */
  side: { flexGrow: 1, flexShrink: 1_000_000, flexDirection: 'row' },
  left: { width: LEFT_WIDTH },
  content: { flexShrink: 1, height: BASE_HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  actions: { justifyContent: 'flex-end', paddingRight: gridUnits(1) },
  picture: { width: gridUnits(4), height: gridUnits(4) },
  rightPicture: { width: 28, height: 28 },
});
