import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused, useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { CustomModal } from '../modals/CustomModal';
import { StatusBarStyle, useStatusBarContext } from '../statusBar/StatusBarProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { HeaderButton } from './HeaderButton';
import { Stepper } from './Stepper';

export interface HeaderStackProps {
  title?: string;
  onGoBack?: () => void;
  /** Default: true. */
  canGoBack?: boolean;
  /** Of the closing "x", which is shown only when this is given. */
  onResetToStart?: () => void;
  /** Stands where the "x" would, in as much room. */
  right?: ReactNode;
  /** The "x" asks first. */
  resetWithModal?: boolean;
  modalTitle?: string;
  modalDescription?: string;
  /** Of the current step, from 0; the progress is shown when `steps` is given too. */
  index?: number;
  steps?: number;
  shopName?: string;
  backgroundColor?: string;
  iconColor?: string;
  /** A `FontColor`. */
  textColor?: number;
  statusBarStyle?: StatusBarStyle;
  shadow?: boolean;
}

/** The header of a screen inside a stack. */
export function HeaderStack({
  title,
  onGoBack,
  canGoBack = true,
  onResetToStart,
  right,
  resetWithModal = false,
  modalTitle = '',
  modalDescription = '',
  index,
  steps,
  shopName,
  backgroundColor,
  iconColor = COLORS.SURFACE[800],
  textColor,
  statusBarStyle = StatusBarStyle.DARK_CONTENT,
  shadow = false,
}: HeaderStackProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const { setStyle } = useStatusBarContext();
  const isFocused = useIsFocused();
  const [isAsking, setIsAsking] = useState(false);
  useEffect(() => {
    if (isFocused) setStyle(statusBarStyle);
  }, [isFocused, setStyle, statusBarStyle]);

  return (
    <View
      style={[
        styles.header,
        { height: top + gridUnits(6), backgroundColor: backgroundColor || COLORS.SURFACE[100] },
        shadow && styles.shadow,
      ]}
    >
      <View style={styles.bar}>
        {canGoBack ? (
          <HeaderButton icon="arrow-narrow-left" label={t.common.return} color={iconColor} onPress={onGoBack} />
        ) : (
          <View style={styles.blank} />
        )}
        {!!title && (
          <TypographyLegacy.Headline
            role="heading"
            color={textColor}
            alignment={FontAlignment.CENTER}
            numberOfLines={1}
            style={styles.title}
          >
            {title}
          </TypographyLegacy.Headline>
        )}
        {onResetToStart ? (
          <HeaderButton
            icon="x"
            label={t.common.close}
            color={iconColor}
            onPress={resetWithModal ? () => setIsAsking(true) : onResetToStart}
          />
        ) : (
          <View style={styles.blank}>{right}</View>
        )}
      </View>
      {index !== undefined && steps !== undefined && <Stepper index={index} steps={steps} style={styles.stepper} />}
      {!!shopName && (
        <TypographyLegacy.CaptionSmall
          color={textColor ?? FontColor.MEDIUM}
          alignment={FontAlignment.CENTER}
          numberOfLines={1}
          style={styles.shopName}
        >
          {shopName}
        </TypographyLegacy.CaptionSmall>
      )}
      {resetWithModal && onResetToStart && (
        <CustomModal.Cancelation
          visible={isAsking}
          title={modalTitle}
          description={modalDescription}
          actionLeft={() => setIsAsking(false)}
          actionRight={onResetToStart}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { justifyContent: 'flex-end' },
  shadow: {
    elevation: 5,
    shadowColor: COLORS.PRIMARY[800],
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
  },
  bar: { height: gridUnits(6), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  blank: { width: gridUnits(6), height: gridUnits(6) },
  title: { flexShrink: 1 },
  stepper: { marginHorizontal: gridUnits(2) },
  /** Over the foot of the bar, so that the header keeps its height. */
  shopName: { marginTop: gridUnits(-2), marginHorizontal: gridUnits(6) },
});
