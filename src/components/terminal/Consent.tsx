import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Link } from '../buttons/Link';
import { RadioButton } from '../selectors/RadioButton';
import { gridUnits } from '../tokens/gridUnits';
import { TypographyLegacy } from '../typography/TypographyLegacy';

interface ConsentProps {
  checked: boolean;
  onToggle: () => void;
  text: string;
  /** The document that the sentence ends with. */
  link?: { title: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
}

/** Something to agree to. Its words answer to a touch as its small ring does. */
export const Consent = ({ checked, onToggle, text, link, style }: ConsentProps) => (
  <View style={[styles.row, style]}>
    <RadioButton
      role="checkbox"
      checked={checked}
      onPress={onToggle}
      accessibilityLabel={link ? `${text} ${link.title}` : text}
    />
    <View style={styles.words}>
      <Pressable aria-hidden tabIndex={-1} onPress={onToggle} style={styles.text}>
        <TypographyLegacy.Caption>{text}</TypographyLegacy.Caption>
      </Pressable>
      {link && (
        <Link captionBold hitSlop={{ top: gridUnits(1), bottom: gridUnits(1.5) }} onPress={link.onPress}>
          {link.title}
        </Link>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1), minHeight: gridUnits(5) },
  words: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: gridUnits(0.5) },
  text: { maxWidth: '100%' },
});
