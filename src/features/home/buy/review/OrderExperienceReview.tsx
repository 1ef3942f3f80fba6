import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Loader } from '@/components/loading/Loader';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { Order } from '@/domain/marketplace/Order';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName } from '@/navigation/routes';
import { useDateService } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import type { useFreshState } from '@/state/hooks/useFreshState';
import { useSubmit } from '@/state/hooks/useSubmit';
import type { useSaveOrderExperienceReview } from '@/state/orders';
import { useSendAnalyticsEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { AdditionalComments } from './AdditionalComments';
import { AdditionalFeedback } from './AdditionalFeedback';
import { GradeIconAndLabel } from './GradeIconAndLabel';
import { ORDER_EXPERIENCE_REVIEW_GRADES, toReviewBody, type Grade } from './grades';

export interface ReviewAnswers {
  grade?: Grade;
  option: string | null;
  inputText: string;
  comments: string | null;
}

interface OrderExperienceReviewProps {
  order: Order;
  answers: ReturnType<typeof useFreshState<ReviewAnswers>>;
  saving: ReturnType<typeof useSaveOrderExperienceReview>;
  additionalCommentsEnabled: boolean;
  setAdditionalCommentsEnabled: (isEnabled: boolean) => void;
  /** The save has ended. */
  onEnd: (isSaved: boolean) => void;
}

export function OrderExperienceReview({
  order,
  answers: [{ grade, option, inputText, comments }, setAnswers, newestAnswers],
  saving: { saveOrderExperienceReview, isIdle },
  additionalCommentsEnabled,
  setAdditionalCommentsEnabled,
  onEnd,
}: OrderExperienceReviewProps) {
  const texts = useTranslation().t.orderExperienceReview;
  const { dateService } = useDateService();
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { handleGlobalError } = useHandleGlobalError();
  const change = (part: Partial<ReviewAnswers>) => setAnswers((before) => ({ ...before, ...part }));

  const { submit } = useSubmit(async (isOmitted: boolean) => {
    const given = newestAnswers();
    const answer = {
      mainQualification: texts.grades[given.grade ?? 'regular'],
      subQualification: given.option,
      comments: given.comments,
    };
    const body = { ...toReviewBody(order, answer, dateService.today()), ...(isOmitted && { skip: true }) };
    await saveOrderExperienceReview(body).then(
      () => onEnd(true),
      (error: unknown) => {
        onEnd(false);
        // Reports are uploaded, and a comment is personal.
        handleGlobalError({ error, screen: RootFlowName.HOME, responseBody: { ...body, comments: undefined } });
      },
    );
    if (isOmitted) void sendAnalyticsEvent(EventType.ON_CLICK_SKIP_RATE_ORDER);
  });
  const saveComment = () => {
    change({ comments: newestAnswers().inputText });
    setAdditionalCommentsEnabled(false);
  };

  // Also while the sheet closes: its buttons do not come back.
  if (!isIdle) return <Loader />;
  if (additionalCommentsEnabled)
    return (
      <AdditionalComments
        inputText={inputText}
        handleTextInputChange={(text) => change({ inputText: text })}
        onSave={saveComment}
      />
    );
  return (
    <>
      <ScrollView contentContainerStyle={styles.questions}>
        <View>
          <TypographyLegacy.H4 role="heading" alignment={FontAlignment.CENTER}>
            {texts.title}
          </TypographyLegacy.H4>
          <TypographyLegacy.Caption color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
            {texts.gradeYourExperience}
          </TypographyLegacy.Caption>
        </View>
        <View role="radiogroup" aria-label={texts.gradeYourExperience} style={styles.grades}>
          {Object.values(ORDER_EXPERIENCE_REVIEW_GRADES).map((one) => (
            <GradeIconAndLabel
              key={one}
              grade={one}
              selectedGrade={grade}
              handlePress={(chosen) => change({ grade: chosen, option: null })}
            />
          ))}
        </View>
        {grade && (
          <AdditionalFeedback
            selectedGrade={grade}
            selectedOption={option}
            onSelectOption={(chosen) => change({ option: chosen })}
            additionalComments={comments}
            onWriteComment={() => setAdditionalCommentsEnabled(true)}
          />
        )}
      </ScrollView>
      <Button.Primary title={texts.send} disabled={!grade} onPress={() => submit(false)} />
      <Button.Tertiary title={texts.omit} onPress={() => submit(true)} />
    </>
  );
}

const styles = StyleSheet.create({
  questions: { gap: gridUnits(2), paddingVertical: gridUnits(2) },
  grades: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
