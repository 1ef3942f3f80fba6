import { useId, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { card3DPng } from '@/assets/illustrations/illustrations';
import { Button } from '../buttons/Button';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TypographyLegacy } from '../typography/TypographyLegacy';
import { Scrim } from './Scrim';
import { LEAVING, useIsDrawn } from './useIsDrawn';
import { Picture } from '../pictures/Picture';

interface CustomModalProps {
  /** The owner shows and hides the dialog; nothing in it hides it. */
  visible: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader calls the dialog; without it, all that the card says. */
  label?: string;
}

/** A card in the middle of the screen, over a dark scrim. */
function Base({ visible, children, style, label }: CustomModalProps) {
  const id = useId();
  if (!useIsDrawn(visible)) return null;
  return (
    <Scrim isVisible={visible} duration={LEAVING} label={label} labelledBy={id} style={styles.scrim}>
      <View id={id} style={[styles.card, style]}>
        {children}
      </View>
    </Scrim>
  );
}

const Title = ({ children, style }: { children: string; style?: StyleProp<TextStyle> }) => (
  <TypographyLegacy.H3 role="heading" style={[styles.title, style]}>
    {children}
  </TypographyLegacy.H3>
);

/** On a small phone a long text scrolls, so that the actions stay in reach. */
const Texts = ({ children }: { children: ReactNode }) => (
  <ScrollView
    alwaysBounceVertical={false}
    keyboardShouldPersistTaps="handled"
    style={styles.box}
    contentContainerStyle={styles.texts}
  >
    {children}
  </ScrollView>
);

interface CancelationProps {
  visible: boolean;
  title: string;
  description: string;
  /** "Cancelar": stay. */
  actionLeft: () => void;
  /** "Entendido, salir": leave. */
  actionRight: () => void;
}

function Cancelation({ visible, title, description, actionLeft, actionRight }: CancelationProps) {
  const { t } = useTranslation();
  return (
    <Base visible={visible} label={title}>
      <Texts>
        <Title>{title}</Title>
        <TypographyLegacy.Caption>{description}</TypographyLegacy.Caption>
      </Texts>
      <View style={[styles.actions, styles.row]}>
        <Button.Tertiary small title={t.common.cancel} onPress={actionLeft} />
        <Button.Tertiary small danger title={t.common.understoodExit} onPress={actionRight} />
      </View>
    </Base>
  );
}

export interface HorizontalProps {
  visible: boolean;
  title: string;
  /** Of the title. */
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
  /** The drawing of a card above the title. */
  showImage?: boolean;
  /** Empty in a dialog with a single action. */
  leftActionLabel: string;
  leftAction?: () => void;
  disabledLeftAction?: boolean;
  rightActionLabel: string;
  rightAction: () => void;
  disabledRightAction?: boolean;
}

function Horizontal({
  visible,
  title,
  style,
  children,
  showImage,
  leftActionLabel,
  leftAction,
  disabledLeftAction = false,
  rightActionLabel,
  rightAction,
  disabledRightAction = false,
}: HorizontalProps) {
  return (
    <Base visible={visible} label={title}>
      <Texts>
        {showImage && <Picture source={card3DPng} style={styles.image} />}
        {title !== '' && <Title style={style}>{title}</Title>}
        {children}
      </Texts>
      <View style={[styles.actions, styles.row]}>
        <Button.Tertiary
          small
          title={leftActionLabel}
          onPress={leftAction}
          disabled={disabledLeftAction || !leftActionLabel}
          aria-hidden={!leftActionLabel}
        />
        <Button.Primary small title={rightActionLabel} onPress={rightAction} disabled={disabledRightAction} />
      </View>
    </Base>
  );
}

interface VerticalProps {
  visible: boolean;
  title: string;
  hideTitle?: boolean;
  children?: ReactNode;
  topActionLabel: string;
  topAction: () => void;
  bottomActionLabel?: string;
  /** Without it the second button is not shown. */
  bottomAction?: () => void;
}

function Vertical({
  visible,
  title,
  hideTitle = false,
  children,
  topActionLabel,
  topAction,
  bottomActionLabel = '',
  bottomAction,
}: VerticalProps) {
  return (
    <Base visible={visible} label={title}>
      <Texts>
        {!hideTitle && <Title>{title}</Title>}
        {children}
      </Texts>
      <View style={[styles.actions, styles.column]}>
        <Button.Primary small title={topActionLabel} onPress={topAction} />
        {bottomAction && <Button.Tertiary small title={bottomActionLabel} onPress={bottomAction} />}
      </View>
    </Base>
  );
}

export const CustomModal = Object.assign(Base, { Cancelation, Horizontal, Vertical });

const styles = StyleSheet.create({
  scrim: { justifyContent: 'center', backgroundColor: COLORS.TRANSPARENT_BACKGROUND[2] },
  card: {
    maxHeight: '88%',
    marginHorizontal: gridUnits(2),
    paddingTop: gridUnits(3),
    paddingBottom: gridUnits(2),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.SURFACE[100],
  },
  image: { alignSelf: 'center', width: gridUnits(20), height: gridUnits(20), marginBottom: gridUnits(2) },
  box: { flexGrow: 0 },
  texts: { paddingHorizontal: gridUnits(3) },
  title: { marginBottom: gridUnits(2) },
  actions: { marginTop: gridUnits(4), marginHorizontal: gridUnits(1.5) },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: gridUnits(1) },
  column: { alignItems: 'flex-end', gap: gridUnits(2) },
});
