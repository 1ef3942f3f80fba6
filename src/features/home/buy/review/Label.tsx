import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontAlignment, FontWeight, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { formatInSpanish } from '@/domain/dates';
import { useTranslation } from '@/texts/TranslationProvider';

interface LabelProps {
  additionalCommentsEnabled: boolean;
  setAdditionalCommentsEnabled: (isEnabled: boolean) => void;
  orderNumber?: string;
  orderDateDelivered?: Date;
}

const Line = ({ words, value }: { words: string; value: string }) => (
  <TypographyLegacy.CaptionSmall alignment={FontAlignment.CENTER}>
    {words}
    <TypographyLegacy.CaptionSmall weight={FontWeight.SEMI_BOLD}>{value}</TypographyLegacy.CaptionSmall>
  </TypographyLegacy.CaptionSmall>
);

/** The head of the sheet: which delivery is rated, or the way back from the comment. */
export function Label({
  additionalCommentsEnabled,
  setAdditionalCommentsEnabled,
  orderNumber,
  orderDateDelivered,
}: LabelProps) {
  const { t } = useTranslation();
  const { label, additionalComments } = t.orderExperienceReview;
  if (additionalCommentsEnabled) {
    return (
      <>
        <TypographyLegacy.Headline role="heading" alignment={FontAlignment.CENTER}>
          {additionalComments.textInput.title}
        </TypographyLegacy.Headline>
        <Touchable aria-label={t.common.return} onPress={() => setAdditionalCommentsEnabled(false)} style={styles.back}>
          <TablerIcon name="chevron-left" />
        </Touchable>
      </>
    );
  }
  return (
    <>
      {!!orderNumber && <Line words={label.order} value={orderNumber} />}
      {orderDateDelivered && (
        <Line words={label.deliveredAt} value={formatInSpanish(orderDateDelivered, "dd 'de' MMMM yyyy")} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ back: { position: 'absolute', left: gridUnits(-2), padding: gridUnits(1) } });
