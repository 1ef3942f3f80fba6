import { Pressable, StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import { gradesToAdditionalFeedbackOptions, previewOf, type Grade } from './grades';

interface AdditionalFeedbackProps {
  selectedGrade: Grade;
  /** By its words, which are also what the service gets. */
  selectedOption: string | null;
  onSelectOption: (option: string) => void;
  additionalComments: string | null;
  onWriteComment: () => void;
}

const AdditionalFeedbackOption = ({
  label,
  isChosen,
  onPress,
}: {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.pill, { backgroundColor: COLORS.PRIMARY[isChosen ? 500 : 100] }]}
  >
    <TypographyLegacy.CaptionSmall color={isChosen ? FontColor.WHITE : FontColor.PRIMARY}>
      {label}
    </TypographyLegacy.CaptionSmall>
  </Pressable>
);

/** The reasons that fit a grade, and the way to the comment. */
export function AdditionalFeedback({
  selectedGrade,
  selectedOption,
  onSelectOption,
  additionalComments,
  onWriteComment,
}: AdditionalFeedbackProps) {
  const texts = useTranslation().t.orderExperienceReview;
  const message = texts.gradesMessages[selectedGrade];
  const { bad, regular, good } = texts.additionalFeedback;
  const labels = { ...bad, ...regular, ...good };
  return (
    <View style={styles.feedback}>
      <TypographyLegacy.CaptionSemiBold alignment={FontAlignment.CENTER}>{message}</TypographyLegacy.CaptionSemiBold>
      <View role="radiogroup" aria-label={message} style={styles.pills}>
        {gradesToAdditionalFeedbackOptions[selectedGrade].map((option) => (
          <AdditionalFeedbackOption
            key={option}
            label={labels[option]}
            isChosen={labels[option] === selectedOption}
            onPress={() => onSelectOption(labels[option])}
          />
        ))}
      </View>
      {!!additionalComments && (
        <TypographyLegacy.CaptionSmall color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
          {previewOf(additionalComments)}
        </TypographyLegacy.CaptionSmall>
      )}
      <Link captionBold alignment={FontAlignment.CENTER} onPress={onWriteComment}>
        {additionalComments ? texts.additionalComments.editComment : texts.additionalComments.writeComment}
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  feedback: { gap: gridUnits(1.5) },
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: gridUnits(1) },
  pill: { paddingHorizontal: gridUnits(1.5), paddingVertical: gridUnits(1), borderRadius: gridUnits(2.5) },
});
