import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeArea } from '@/ports/accessors';
import type { Texts } from '@/texts/esMxLocale';
import { useTranslation } from '@/texts/TranslationProvider';
import { getPlatform } from '@/platform/getPlatform';
import { gridUnits } from '../tokens/gridUnits';
import { NoticeCard, UndoActions } from './NoticeCard';
import { ModalContainerDump, PortalContainerDump } from './noticeContainers';
import { useAnnouncement } from './useAnnouncement';
import { useUndoNotification } from './useUndoNotification';

interface UndoNotificationProps {
  isNotificationShown: boolean;
  /** Called with false when the notice hides itself. */
  setIsNotificationShown: (isShown: boolean) => void;
  /** Whole seconds that the notice stays. */
  notificationDismissSeconds?: number;
}

interface PlacedNotificationProps extends UndoNotificationProps {
  /** In a window of its own, which keeps touches from the screen. */
  modal?: boolean;
  /** Shows the X. */
  close?: boolean;
  /** The distance from the top, on Android. */
  topBasketAndroid?: StyleProp<ViewStyle>;
}

interface DeleteNotificationProps extends PlacedNotificationProps {
  /** Only tells that the deletion is not wanted: the owner then hides the notice. */
  undoAction: () => void;
}

interface Words {
  title: string;
  subtitle: string;
}

interface NoticeProps extends PlacedNotificationProps {
  kind: 'check' | 'warning';
  words: (t: Texts) => Words;
  undoAction?: () => void;
}

/** Each showing is a fresh one: the countdown lives only while the notice is shown. */
const Notice = (props: NoticeProps) => (props.isNotificationShown ? <ShownNotice {...props} /> : null);

function ShownNotice({
  kind,
  words,
  notificationDismissSeconds = kind === 'check' ? 3 : 4,
  setIsNotificationShown,
  modal,
  close,
  topBasketAndroid = { marginTop: gridUnits(2) },
  undoAction,
}: NoticeProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const { timer, animationShareValue } = useUndoNotification({ setIsNotificationShown, notificationDismissSeconds });
  const hide = () => setIsNotificationShown(false);
  const cancel = undoAction ?? hide;
  const { title, subtitle } = words(t);
  useAnnouncement(title, subtitle);
  const Container = modal ? ModalContainerDump : PortalContainerDump;

  return (
    <Container label={title} onBack={cancel}>
      <View style={[{ paddingTop: top }, !getPlatform().isIOS && topBasketAndroid]}>
        <NoticeCard kind={kind} title={title} subtitle={subtitle} closeAction={close ? cancel : undefined}>
          {undoAction && (
            <UndoActions undoAction={undoAction} deleteNow={hide} secondsLeft={timer} passed={animationShareValue} />
          )}
        </NoticeCard>
      </View>
    </Container>
  );
}

const deleting = (words: (t: Texts) => Words) =>
  function DeletingNotification(props: DeleteNotificationProps) {
    return <Notice kind="warning" words={words} modal {...props} />;
  };

const warning = (words: (t: Texts) => Words) =>
  function WarningNotification(props: PlacedNotificationProps) {
    return <Notice kind="warning" words={words} close {...props} />;
  };

const done = (words: (t: Texts) => Words) =>
  function DoneNotification(props: UndoNotificationProps) {
    return <Notice kind="check" words={words} {...props} close topBasketAndroid={{ marginTop: 5 }} />;
  };

export const UndoNotificationDelete = deleting((t) => {
  const { deleteItemsTitle, subtitle } = t.basketCheckout.shoppingBasket.banner;
  return { title: deleteItemsTitle, subtitle };
});
export const UndoNotificationDeleteContact = deleting((t) => {
  const { deleteItemsTitle, subtitle } = t.basketCheckout.shoppingBasket.frequentContact;
  return { title: deleteItemsTitle, subtitle };
});
export const UndoNotificationCoverage = warning(
  (t) => t.myBusinessInformation.editScreens.addressScreens.form.coverageNotification,
);
export const UndoNotificationBnplWarning = warning((t) => {
  const { title, subTitle } = t.buyNowPayLaterAlert.bought;
  return { title, subtitle: subTitle };
});
export const UndoNotificationFavorite = done((t) => t.bannerFavorite);
export const UndoNotificationSuccess = done((t) => t.bannerSuccess);

function Bare() {
  console.warn('You must use The UndoNotification specification');
  return <View />;
}

/** Short notices at the top of the screen. They delete nothing: the owner does, when one hides without an undo. */
export const UndoNotification = Object.assign(Bare, {
  Delete: UndoNotificationDelete,
  DeleteContact: UndoNotificationDeleteContact,
  Coverage: UndoNotificationCoverage,
  BnplWarning: UndoNotificationBnplWarning,
  Favorite: UndoNotificationFavorite,
  Success: UndoNotificationSuccess,
});
