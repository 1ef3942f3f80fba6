import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { notificationCheckImage, notificationWarningImage } from '@/assets/illustrations/illustrations';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';
import { Touchable } from '../buttons/Touchable';

const COUNTDOWN_WIDTH = 111;

interface NoticeCardProps {
  kind: 'check' | 'warning';
  title: string;
  subtitle: string;
  /** Shows the X. */
  closeAction?: () => void;
  /** Under the subtitle. */
  children?: ReactNode;
}

export function NoticeCard({ kind, title, subtitle, closeAction, children }: NoticeCardProps) {
  const isCheck = kind === 'check';
  return (
    <View style={styles.card}>
      <View style={styles.clip}>
        <View style={[styles.stripe, { backgroundColor: isCheck ? COLORS.SUCCESS[400] : COLORS.WARNING[400] }]} />
        <View style={styles.row}>
          <Picture
            source={isCheck ? notificationCheckImage : notificationWarningImage}
            style={isCheck ? styles.check : styles.warning}
          />
          <View style={styles.texts}>
            <TypographyLegacy.CaptionSemiBold style={closeAction && styles.besideClose}>
              {title}
            </TypographyLegacy.CaptionSemiBold>
            <TypographyLegacy.Caption>{subtitle}</TypographyLegacy.Caption>
            {children}
          </View>
          {closeAction && <Close closeAction={closeAction} />}
        </View>
      </View>
    </View>
  );
}

function Close({ closeAction }: { closeAction: () => void }) {
  const { t } = useTranslation();
  return (
    <Touchable aria-label={t.common.close} hitSlop={gridUnits(1)} onPress={closeAction} style={styles.close}>
      <TablerIcon name="x" size={gridUnits(2)} color={COLORS.PRIMARY[500]} />
    </Touchable>
  );
}

interface UndoActionsProps {
  undoAction: () => void;
  /** Does not wait for the time to run out. */
  deleteNow: () => void;
  /** Whole seconds. */
  secondsLeft: number;
  /** How much of the time has passed, from 0 to 1. */
  passed: SharedValue<number>;
}

export function UndoActions({ undoAction, deleteNow, secondsLeft, passed }: UndoActionsProps) {
  const { t } = useTranslation();
  const { banner } = t.basketCheckout.shoppingBasket;
  const fill = useAnimatedStyle(() => ({ width: COUNTDOWN_WIDTH * passed.get() }));
  return (
    <View style={styles.actions}>
      <Touchable hitSlop={SLOP} onPress={undoAction} style={styles.cancel}>
        <TypographyLegacy.CaptionSuperSmall color={FontColor.PRIMARY} weight={FontWeight.SEMI_BOLD}>
          {banner.cancel}
        </TypographyLegacy.CaptionSuperSmall>
      </Touchable>
      <Touchable hitSlop={SLOP} onPress={deleteNow} style={styles.countdown}>
        <Animated.View style={[styles.fill, fill]} />
        <TypographyLegacy.CaptionSuperSmall color={FontColor.WHITE} weight={FontWeight.SEMI_BOLD}>
          {banner.buttonTitle(`0:${String(secondsLeft).padStart(2, '0')}`)}
        </TypographyLegacy.CaptionSuperSmall>
      </Touchable>
    </View>
  );
}

/** The pills are low; a finger is not. */
const SLOP = { top: gridUnits(1), bottom: gridUnits(1.5), left: 6, right: 6 };

const styles = StyleSheet.create({
  card: {
    marginHorizontal: gridUnits(1),
    borderRadius: gridUnits(2),
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: COLORS.SURFACE[400],
    backgroundColor: COLORS.WHITE,
    elevation: 5,
    shadowColor: COLORS.PRIMARY[700],
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
  },
  clip: { borderRadius: gridUnits(2), overflow: 'hidden' },
  stripe: { height: gridUnits(1) },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 17, paddingVertical: gridUnits(1.5) },
  warning: { width: 38.05, height: gridUnits(5), marginRight: 13 },
  check: { width: gridUnits(5), height: gridUnits(5), marginRight: gridUnits(1.5) },
  texts: { flex: 1 },
  besideClose: { marginRight: gridUnits(1.5) },
  close: { position: 'absolute', zIndex: 1, top: 3, right: 7, padding: 5 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: gridUnits(1) },
  cancel: {
    marginRight: gridUnits(1.5),
    paddingHorizontal: gridUnits(2),
    paddingVertical: gridUnits(0.5),
    borderWidth: 1,
    borderColor: COLORS.PRIMARY[500],
    borderRadius: gridUnits(3),
  },
  countdown: {
    width: COUNTDOWN_WIDTH,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: gridUnits(3),
    overflow: 'hidden',
    backgroundColor: COLORS.DANGER[300],
  },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: COLORS.DANGER[500] },
});
