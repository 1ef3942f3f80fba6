import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  notificationCheckImage,
  notificationErrorImage,
  notificationWarningImage,
} from '@/assets/illustrations/illustrations';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontColor, FontWeight, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';
import { Touchable } from '../buttons/Touchable';
import { ScreenWindow } from '../modals/ScreenWindow';

export interface NotificationModalHandle {
  open(): void;
  close(): void;
}

interface NotificationModalProps {
  ref?: Ref<NotificationModalHandle>;
  notificationType: 'success' | 'warning' | 'error';
  title: string;
  description?: string;
  /** In place of the description. */
  children?: ReactNode;
  /** "Aceptar" when there is none. */
  buttonLabel?: string;
  /** With it there is a button, which calls it and then closes the notice. */
  onPress?: () => void;
}

const kinds = {
  success: { color: COLORS.SUCCESS[400], picture: notificationCheckImage },
  warning: { color: COLORS.WARNING[400], picture: notificationWarningImage },
  error: { color: COLORS.DANGER[400], picture: notificationErrorImage },
};

/** A notice at the top of the screen that its parent opens. It stays until somebody closes it. */
export function NotificationModal({
  ref,
  notificationType,
  title,
  description,
  children,
  buttonLabel,
  onPress,
}: NotificationModalProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: () => setOpen(false) }), []);
  const { color, picture } = kinds[notificationType];

  if (!isOpen) return null;
  return (
    <ScreenWindow label={title}>
      <View style={[styles.frame, { marginTop: top + gridUnits(1) }]}>
        <View style={styles.card}>
          <View style={[styles.bar, { backgroundColor: color }]} />
          <View style={styles.row}>
            <View style={styles.pictureColumn}>
              <Picture source={picture} style={styles.picture} />
            </View>
            <View style={styles.texts}>
              <View style={styles.words}>
                <TypographyLegacy.CaptionSemiBold>{title}</TypographyLegacy.CaptionSemiBold>
                {children ?? <TypographyLegacy.Caption>{description}</TypographyLegacy.Caption>}
              </View>
              {onPress && (
                <Pressable
                  role="button"
                  hitSlop={gridUnits(1)}
                  onPress={() => {
                    onPress();
                    close();
                  }}
                  style={({ pressed }) => [styles.button, pressed && styles.pressed]}
                >
                  <TypographyLegacy.CaptionSuperSmall color={FontColor.WHITE} weight={FontWeight.SEMI_BOLD}>
                    {buttonLabel ?? t.common.accept}
                  </TypographyLegacy.CaptionSuperSmall>
                </Pressable>
              )}
              <Touchable aria-label={t.common.close} hitSlop={gridUnits(1)} onPress={close} style={styles.close}>
                <TablerIcon name="x" size={gridUnits(2.5)} color={COLORS.PRIMARY[500]} />
              </Touchable>
            </View>
          </View>
        </View>
      </View>
    </ScreenWindow>
  );
}

const styles = StyleSheet.create({
  frame: {
    marginHorizontal: gridUnits(1),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.WHITE,
    elevation: 10,
    shadowColor: COLORS.PRIMARY[700],
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.6,
    shadowRadius: 6,
  },
  card: { borderRadius: gridUnits(2), overflow: 'hidden', elevation: 12 },
  bar: { height: gridUnits(1.2) },
  row: {
    flexDirection: 'row',
    minHeight: gridUnits(12),
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: COLORS.SURFACE[400],
    borderBottomLeftRadius: gridUnits(2),
    borderBottomRightRadius: gridUnits(2),
    backgroundColor: COLORS.WHITE,
  },
  pictureColumn: { width: gridUnits(9), alignItems: 'center', justifyContent: 'center' },
  picture: { width: gridUnits(5), height: gridUnits(5) },
  texts: { flex: 1, paddingVertical: gridUnits(1.5) },
  words: { maxWidth: '88%' },
  button: {
    minWidth: gridUnits(12),
    alignItems: 'center',
    alignSelf: 'flex-end',
    marginTop: gridUnits(1),
    marginRight: gridUnits(1.5),
    paddingHorizontal: gridUnits(2),
    paddingVertical: gridUnits(0.5),
    borderRadius: gridUnits(3),
    backgroundColor: COLORS.PRIMARY[500],
  },
  pressed: { backgroundColor: COLORS.PRIMARY[600] },
  close: {
    position: 'absolute',
    zIndex: 1,
    top: gridUnits(1),
    right: gridUnits(1),
    width: gridUnits(3),
    height: gridUnits(3),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
