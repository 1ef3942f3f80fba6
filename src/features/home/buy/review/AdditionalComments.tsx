import { StyleSheet, TextInput, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, FontSize, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { families } from '@/components/typography/scale';
import { useTranslation } from '@/texts/TranslationProvider';

const MAX_LENGTH = 280;

interface AdditionalCommentsProps {
  inputText: string;
  handleTextInputChange: (text: string) => void;
  onSave: () => void;
}

const WordCount = ({ text, maxLength }: { text: string; maxLength: number }) => (
  <TypographyLegacy.CaptionSmall color={FontColor.MEDIUM} alignment={FontAlignment.RIGHT}>
    {`${text.length}/${maxLength}`}
  </TypographyLegacy.CaptionSmall>
);

export function AdditionalComments({ inputText, handleTextInputChange, onSave }: AdditionalCommentsProps) {
  const { t } = useTranslation();
  const { title, placeholder } = t.orderExperienceReview.additionalComments.textInput;
  return (
    <View style={styles.editor}>
      <TextInput
        multiline
        autoFocus
        aria-label={title}
        placeholder={placeholder}
        placeholderTextColor={COLORS.SURFACE[600]}
        maxLength={MAX_LENGTH}
        value={inputText}
        onChangeText={handleTextInputChange}
        style={styles.input}
      />
      <WordCount text={inputText} maxLength={MAX_LENGTH} />
      <Button.Primary title={t.common.save} onPress={onSave} />
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { flex: 1, gap: gridUnits(1), paddingVertical: gridUnits(2) },
  input: {
    flex: 1,
    padding: gridUnits(1),
    textAlignVertical: 'top',
    fontFamily: families.REGULAR,
    fontSize: FontSize.BASE,
    color: COLORS.SURFACE[900],
  },
});
