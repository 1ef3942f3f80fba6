import { StyleSheet } from 'react-native';
import { gridUnits } from '../tokens/gridUnits';
import { TypographyLegacy, type TypographyLegacyProps } from '../typography/TypographyLegacy';
import { LiveRegion } from './LiveRegion';

interface FieldMessageProps extends Pick<TypographyLegacyProps, 'color'> {
  text?: string;
  /** Over the colour token. */
  tint?: string;
  /** Keeps its line while it is empty. */
  isReserved?: boolean;
}

/** The line under a field. */
export function FieldMessage({ text, color, tint, isReserved = false }: FieldMessageProps) {
  return (
    <LiveRegion text={text} style={[(isReserved || Boolean(text)) && styles.gap, isReserved && styles.reserved]}>
      {text ? (
        <TypographyLegacy.CaptionSmall color={color} style={tint ? { color: tint } : undefined}>
          {text}
        </TypographyLegacy.CaptionSmall>
      ) : null}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  gap: { marginTop: gridUnits(1) },
  reserved: { minHeight: gridUnits(2) },
});
