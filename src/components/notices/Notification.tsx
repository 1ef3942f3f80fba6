import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { names } from '@/domain/names';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { COLORS } from '../tokens/colors';
import { Elevations } from '../tokens/elevations';
import { gridUnits } from '../tokens/gridUnits';
import type { TablerIconName } from '../tokens/TablerIcon';
import { Banner } from './Banner';
import { useAnnouncement } from './useAnnouncement';

export const NotificationStyleType = names('DANGER', 'NOTIFICATION', 'SUCCESS', 'WARNING');
export type NotificationStyleType = keyof typeof NotificationStyleType;

interface NotificationProps {
  notificationStyleType?: NotificationStyleType;
  title: string;
  description: string;
  tablerIconName?: TablerIconName;
  rounded?: boolean;
  /** Of the banner. */
  style?: StyleProp<ViewStyle>;
  withButton?: boolean;
  /** "Descartar" when there is none. */
  buttonText?: string;
  onButtonClick?: () => void;
}

const tones = {
  NOTIFICATION: [Banner.Notification, COLORS.PRIMARY],
  WARNING: [Banner.Warning, COLORS.WARNING],
  DANGER: [Banner.Danger, COLORS.DANGER],
  SUCCESS: [Banner.Success, COLORS.SUCCESS],
} as const;

/** A card near the top of whatever holds it. It stays until its owner removes it. */
function Base({
  notificationStyleType = NotificationStyleType.NOTIFICATION,
  title,
  description,
  tablerIconName,
  rounded,
  style,
  withButton,
  buttonText,
  onButtonClick,
}: NotificationProps) {
  const { t } = useTranslation();
  useAnnouncement(title, description);
  const [Strip, palette] = tones[notificationStyleType];
  return (
    <View role="alert" style={[styles.card, { backgroundColor: palette[100] }]}>
      <View style={styles.clip}>
        <Strip title={title} description={description} iconName={tablerIconName} rounded={rounded} style={style} />
        {withButton && (
          <View style={styles.buttons}>
            <Button.Tertiary
              small
              transparent
              color={palette[500]}
              title={buttonText || t.notificationComponent.discard}
              onPress={onButtonClick}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styled = (notificationStyleType: NotificationStyleType) =>
  function StyledNotification(props: Omit<NotificationProps, 'notificationStyleType'>) {
    return <Base {...props} notificationStyleType={notificationStyleType} />;
  };

export const Notification = Object.assign(Base, {
  Normal: styled(NotificationStyleType.NOTIFICATION),
  Danger: styled(NotificationStyleType.DANGER),
  Success: styled(NotificationStyleType.SUCCESS),
  Warning: styled(NotificationStyleType.WARNING),
});

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    zIndex: 1,
    top: gridUnits(6),
    left: gridUnits(2),
    right: gridUnits(2),
    borderRadius: gridUnits(1.5),
    ...Elevations.level1,
  },
  clip: { borderRadius: gridUnits(1.5), overflow: 'hidden' },
  buttons: { alignItems: 'flex-end' },
});
