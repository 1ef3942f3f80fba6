import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { whatsappLogoPNG } from '@/assets/marketplace/pictures';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation, useSafeArea } from '@/ports/accessors';
import { useSupportChat } from '@/state/useSupportChat';
import { useTranslation } from '@/texts/TranslationProvider';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { BasketAction, HeaderAction, TerminalAction, useHeader } from './HeaderActions';
import { HeaderLogo } from './HeaderLogo';
import { SearchInputButton } from './SearchInputButton';
import { Picture } from '../pictures/Picture';

export interface BaseHeaderWithSearchProps {
  backgroundColor?: string;
  /** Of the terminal action. */
  iconColor?: string;
  /** Draws the chat button. */
  leftIcon?: boolean;
  /** The search field as a button that opens the search. */
  showFullSearch?: boolean;
  /** The search field as an input, with "Cancelar". */
  showFullSearchCancel?: boolean;
  searchText?: string;
  setSearchText?: (text: string) => void;
  basketEnabled?: boolean;
  terminalEnabled?: boolean;
  /** Sent with the header's read of the basket. */
  updateBasket?: boolean;
  colorStatusBar?: string;
  styleContainer?: StyleProp<ViewStyle>;
  leftIconStyle?: StyleProp<ViewStyle>;
}

export function BaseHeaderWithSearch({
  backgroundColor,
  iconColor,
  leftIcon = false,
  showFullSearch = false,
  showFullSearchCancel = false,
  searchText,
  setSearchText,
  basketEnabled = true,
  terminalEnabled,
  updateBasket = true,
  colorStatusBar,
  styleContainer,
  leftIconStyle,
}: BaseHeaderWithSearchProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const { currentFlow, rootFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { isEnabled } = useHeader(colorStatusBar);
  const openChat = useSupportChat();

  return (
    <View style={[styles.bar, { height: top + 90, paddingTop: top, backgroundColor }, styleContainer]}>
      <View style={styles.logo}>
        <HeaderLogo width={130} height={28} />
      </View>
      <View style={styles.row}>
        {leftIcon && (
          <View style={[styles.left, leftIconStyle]}>
            <HeaderAction label={t.headerSearch.chat} disabled={!isEnabled} onPress={openChat}>
              <Picture source={whatsappLogoPNG} style={styles.chat} />
            </HeaderAction>
          </View>
        )}
        <View style={styles.middle}>
          {showFullSearch && (
            <SearchInputButton placeholder={t.home.searchHome} onPress={currentFlow.pushToProductSearchMain} />
          )}
          {showFullSearchCancel && (
            <SearchInputButton placeholder={t.home.searchHome} value={searchText} onChangeText={setSearchText} />
          )}
        </View>
        <View style={styles.right}>
          {basketEnabled && <BasketAction disabled={!isEnabled} updateBasket={updateBasket} />}
          {terminalEnabled && (
            <TerminalAction disabled={!isEnabled} color={iconColor} backgroundColor={backgroundColor} />
          )}
          {showFullSearchCancel && (
            <HeaderAction label={t.headerSearch.cancel} onPress={rootFlow.goToPreviousScreen} style={styles.cancel}>
              <TypographyLegacy.CaptionSemiBold color={FontColor.WHITE}>
                {t.headerSearch.cancel}
              </TypographyLegacy.CaptionSemiBold>
            </HeaderAction>
          )}
        </View>
      </View>
    </View>
  );
}

/** What a touch area stands out beyond its picture, on each side. */
const SLACK = 4;

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 20 },
  logo: { alignItems: 'center', marginTop: gridUnits(1), marginBottom: 2 },
  /** As high as the touch areas; the pictures in it take the middle 32 points. */
  row: { height: gridUnits(6), flexDirection: 'row', alignItems: 'center' },
  left: { marginLeft: -SLACK, marginRight: 12 - SLACK },
  chat: { width: gridUnits(4), height: gridUnits(4) },
  middle: { flex: 1 },
  right: { flexDirection: 'row', marginLeft: 12 - SLACK, marginRight: -SLACK },
  cancel: { width: 'auto', paddingHorizontal: SLACK },
});
