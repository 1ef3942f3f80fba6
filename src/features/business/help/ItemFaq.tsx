import { useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/tokens/colors';
import { Elevations } from '@/components/tokens/elevations';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { FaqEntry } from '@/texts/faqContent';

const Paragraphs = ({ texts }: { texts: string[] }) =>
  texts.filter(Boolean).map((text, index) => (
    <TypographyLegacy.Paragraph key={index} color={FontColor.MEDIUM}>
      {text}
    </TypographyLegacy.Paragraph>
  ));

const Answer = ({ faq }: { faq: FaqEntry }) => (
  <>
    <Paragraphs texts={[faq.answer, faq.attention, faq.description, ...faq.instructions]} />
    {faq.specialInstructions.map(({ additionalInstructions, steps }, index) => (
      <View key={index} style={styles.special}>
        <Paragraphs texts={additionalInstructions} />
        <View style={styles.steps}>
          <Paragraphs texts={steps} />
        </View>
      </View>
    ))}
    <Paragraphs texts={[faq.disclaimer]} />
  </>
);

/** A question that opens and closes. */
export function ItemFaq({ faq }: { faq: FaqEntry }) {
  const [isOpen, setIsOpen] = useState(faq.open);
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  return (
    <View>
      {faq.sectionFaq ? (
        <TypographyLegacy.Caption role="heading" color={FontColor.MEDIUM} style={styles.section}>
          {faq.sectionFaq}
        </TypographyLegacy.Caption>
      ) : null}
      <Pressable role="button" aria-expanded={isOpen} onPress={toggle} style={styles.card}>
        <View style={styles.row}>
          <TypographyLegacy.Paragraph style={styles.question}>{faq.faq}</TypographyLegacy.Paragraph>
          <View style={styles.badge}>
            <TablerIcon name={isOpen ? 'chevron-up' : 'chevron-down'} color={COLORS.PRIMARY[500]} />
          </View>
        </View>
        {isOpen && <Answer faq={faq} />}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginVertical: gridUnits(1) },
  card: {
    gap: gridUnits(2),
    padding: gridUnits(2),
    borderRadius: gridUnits(1),
    backgroundColor: COLORS.SURFACE[100],
    ...Elevations.level1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(1) },
  question: { flex: 1 },
  badge: {
    width: gridUnits(5),
    height: gridUnits(5),
    borderRadius: gridUnits(2.5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY[100],
  },
  special: { gap: gridUnits(2) },
  steps: { gap: gridUnits(1), marginLeft: gridUnits(3) },
});
